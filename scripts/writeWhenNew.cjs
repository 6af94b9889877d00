const { existsSync, readFileSync, writeFileSync } = require('node:fs');

/** Leaves a file alone whose content is still the same: another build may be reading it at this moment. */
exports.writeWhenNew = (file, content) => {
  if (!existsSync(file) || !readFileSync(file).equals(Buffer.from(content))) writeFileSync(file, content);
};
