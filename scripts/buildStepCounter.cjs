// Builds the page that counts steps. It is a single file, because a phone's web view gets it as a text.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { buildSync } = require('esbuild');
const { writeWhenNew } = require('./writeWhenNew.cjs');

const folder = join(__dirname, '../src/platform/stepCounter');
const file = join(__dirname, '../src/assets/stepCounter.html');

/** The script of a page, with the model in it. */
function bundle(entryPoint) {
  const { outputFiles } = buildSync({
    entryPoints: [entryPoint],
    bundle: true,
    minify: true,
    write: false,
    target: 'es2020',
    loader: { '.wasm': 'dataurl', '.bin': 'binary' },
  });
  return outputFiles[0].text;
}

function buildStepCounter() {
  const page = readFileSync(join(folder, 'page.html'), 'utf8');
  const script = bundle(join(folder, 'page.ts'));
  const whole = page.replace('<script src="page.ts">', () => `<script>${script}`);
  writeWhenNew(file, whole);
}

module.exports = { bundle, buildStepCounter };
