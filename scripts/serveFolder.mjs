// Serves a built app. If there is no file at an address, it sends the app's page, which opens the screen that belongs
// to the address.
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

function pathOf(address) {
  try {
    return decodeURIComponent(new URL(address, 'http://localhost').pathname);
  } catch {
    return '/';
  }
}

export function serveFolder(folder, port) {
  const server = createServer((request, response) => {
    const pathname = pathOf(request.url ?? '/');
    const wanted = join(folder, normalize(pathname));
    const isFile = existsSync(wanted) && statSync(wanted).isFile();
    const file = isFile ? wanted : join(folder, 'index.html');
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    // The names of built files change with their content, so browsers may keep them for good.
    response.setHeader(
      'Cache-Control',
      /^\/(_expo|assets)\//.test(pathname) ? 'max-age=31536000, immutable' : 'no-cache',
    );
    createReadStream(file).pipe(response);
  });
  return new Promise((resolve) => server.listen(port, '127.0.0.1', () => resolve(server)));
}

if (process.argv[1]?.endsWith('serveFolder.mjs')) {
  const [, , folder, port] = process.argv;
  await serveFolder(folder, Number(port));
  console.log(`${folder} is served at http://localhost:${port}`);
}
