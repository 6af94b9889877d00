// Opens the page with every component in each of its kinds, sizes and states.
import { spawn } from 'node:child_process';
import { checkPortIsFree, installPackages, localSettings, programs, root } from './setUp.mjs';

const port = Number(process.env.GALLERY_PORT ?? 8082);
installPackages();
await checkPortIsFree(port, 'gallery');
console.log(`The gallery opens at http://localhost:${port}`);
const expo = spawn(process.execPath, [...programs.expo, 'start', '--web', '--port', String(port)], {
  cwd: root,
  stdio: 'inherit',
  env: { ...localSettings(4000), ...process.env, TARVO_PAGE: 'gallery/main.tsx' },
});
expo.on('exit', (code) => process.exit(code ?? 0));
