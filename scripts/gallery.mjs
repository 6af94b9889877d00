// Opens the page with every component in each of its kinds, sizes and states.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { checkPortIsFree, installPackages, localSettings, root } from './setUp.mjs';

const port = Number(process.env.GALLERY_PORT ?? 8082);
installPackages();
await checkPortIsFree(port, 'gallery');
console.log(`The gallery opens at http://localhost:${port}`);
const expo = spawn(join(root, 'node_modules', '.bin', 'expo'), ['start', '--web', '--port', String(port)], {
  cwd: root,
  stdio: 'inherit',
  env: { ...localSettings(4000), ...process.env, TARVO_PAGE: 'gallery/main.tsx' },
  shell: process.platform === 'win32',
});
expo.on('exit', (code) => process.exit(code ?? 0));
