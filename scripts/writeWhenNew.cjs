const { existsSync, readFileSync, writeFileSync } = require('node:fs');

/** Builds run side by side: another one may be reading the file. */
exports.writeWhenNew = (file, content) => {
  if (!existsSync(file) || !readFileSync(file).equals(Buffer.from(content))) writeFileSync(file, content);
};
