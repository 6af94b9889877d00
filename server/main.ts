import { createBackend } from './createBackend';

const port = Number(process.env.PORT ?? 4000);
const host = process.env.BACKEND_HOST ?? '127.0.0.1';

start().catch((error) => {
  console.error(explain(error));
  process.exit(1);
});

async function start() {
  const backend = createBackend({
    dataFile: process.env.BACKEND_DATA_FILE ?? '.local/backend.jsonl',
    // The app reads the same setting, and sends this code when a tester uses the fast sign-in.
    testCode: process.env.EXPO_PUBLIC_FAST_SIGN_IN_CODE || undefined,
    log: console.log,
  });
  console.log(`The local backend answers at ${await backend.listen(port, host)}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => void backend.close().then(() => process.exit(0)));
  }
}

function explain(error: unknown) {
  const code = error instanceof Error && 'code' in error ? error.code : undefined;
  if (code === 'EADDRINUSE')
    return `Port ${port} is busy. Stop what uses it, or choose another: PORT=${port + 1}`;
  return `The local backend could not start: ${error instanceof Error ? error.message : error}`;
}
