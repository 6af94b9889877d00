// Everything a developer needs: packages, the local backend and the app.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { checkPortIsFree, installPackages, localSettings, root } from './setUp.mjs';

const backendPort = Number(process.env.BACKEND_PORT ?? 4000);
const appPort = Number(process.env.APP_PORT ?? 8081);

installPackages();
await checkPortIsFree(backendPort, 'backend');
await checkPortIsFree(appPort, 'app');

const program = (name) => join(root, 'node_modules', '.bin', name);
const run = (name, args) =>
  spawn(program(name), args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...localSettings(backendPort), ...process.env, PORT: String(backendPort) },
    shell: process.platform === 'win32',
  });

const parts = [run('tsx', ['server/main.ts']), run('expo', ['start', '--web', '--port', String(appPort)])];
console.log(
  `Tarvo opens at http://localhost:${appPort} (the first page takes about half a minute to be built)`,
);

const stopAll = () => {
  for (const part of parts) part.kill();
};
for (const part of parts) {
  part.on('exit', (code) => {
    process.exitCode = process.exitCode || code || 0;
    stopAll();
  });
}
process.on('SIGINT', stopAll);
process.on('SIGTERM', stopAll);
