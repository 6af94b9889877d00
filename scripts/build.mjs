// Builds the app, or another page in its place, for one platform into .local/<name>.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { localSettings, programs, root } from './setUp.mjs';

/** The folder of a build. To run two sets of tests at the same time, give each its own `BUILDS` and `BACKEND_PORT`. */
export const built = (name) => join(root, process.env.BUILDS ?? '.local', name);

/** Resolves to what the bundler printed; rejects with it when the build fails. */
export function build(name, { page = '', platforms = ['web'], bytecode = true, backendPort = 4000 } = {}) {
  const args = [
    'export',
    ...platforms.flatMap((platform) => ['--platform', platform]),
    ...(bytecode ? [] : ['--no-bytecode']),
    '--output-dir',
    built(name),
  ];
  return runProgram('expo', args, { TARVO_PAGE: page, CI: '1', ...localSettings(backendPort) });
}

export function runProgram(name, args, env = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [...programs[name], ...args], {
      cwd: root,
      env: { ...process.env, NO_COLOR: '1', FORCE_COLOR: '0', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const add = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', add);
    child.stderr.on('data', add);
    child.on('error', (error) => reject(String(error)));
    child.on('close', (code) =>
      code === 0 ? resolve(output) : reject(output || `${name} ended with ${code}`),
    );
  });
}
