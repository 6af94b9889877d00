// Everything a developer needs: packages, the local backend and the app.
import { spawn } from 'node:child_process';
import { setTimeout as pause } from 'node:timers/promises';
import { checkPortIsFree, installPackages, localSettings, programs, root } from './setUp.mjs';

const backendPort = Number(process.env.BACKEND_PORT ?? 4000);
const appPort = Number(process.env.APP_PORT ?? 8081);
const address = `http://localhost:${appPort}`;
const parent = process.ppid;

await checkPortIsFree(backendPort, 'backend');
await checkPortIsFree(appPort, 'app');
installPackages();

const run = (name, args, stdio) =>
  spawn(process.execPath, [...programs[name], ...args], {
    cwd: root,
    stdio,
    env: { ...localSettings(backendPort), ...process.env, PORT: String(backendPort) },
  });

const backend = run('tsx', ['server/main.ts'], 'inherit');
// In a terminal, Expo would open a browser, and end if there is none. So it gets a pipe.
const app = run('expo', ['start', '--web', '--port', String(appPort)], ['ignore', 'pipe', 'inherit']);
app.stdout.pipe(process.stdout);

const parts = [backend, app];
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
// `kill` on npm only ends npm and its shell.
setInterval(() => process.ppid !== parent && stopAll(), 1000).unref();

/** Expo builds the app when a browser first asks for it. This does so at once, and returns whether it has worked. */
async function buildApp() {
  const page = await (await fetch(address)).text();
  const [, script] = /<script src="([^"]+)"/.exec(page);
  const reply = await fetch(new URL(script, address));
  await reply.arrayBuffer();
  return reply.ok;
}

console.log('Building the app: this takes about half a minute…');
while (app.exitCode === null && app.signalCode === null) {
  const isBuilt = await buildApp().catch(() => undefined);
  if (isBuilt) console.log(`Tarvo is ready at ${address}`);
  if (isBuilt !== undefined) break;
  await pause(500);
}
