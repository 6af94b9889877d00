import { type BackendOptions, createBackend } from '../createBackend';

/** A backend on a free port whose clock stands still until the test moves it. */
export async function startBackend(options: BackendOptions = {}) {
  const clock = { now: new Date('2026-03-02T10:00:00Z') };
  const lines: string[] = [];
  const backend = createBackend({ now: () => clock.now, log: (line) => lines.push(line), ...options });
  const url = await backend.listen();
  return {
    ...backend,
    url,
    clock,
    lines,
    pass: (minutes: number) => {
      clock.now = new Date(clock.now.getTime() + minutes * 60_000);
    },
    /** Texts are sent as they are, everything else as JSON. */
    call: async <Reply = unknown>(method: string, path: string, body?: unknown, token?: string) => {
      const response = await fetch(url + path, {
        method,
        headers: { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) },
        body: typeof body === 'string' ? body : JSON.stringify(body),
      });
      const reply: Reply = await response.json();
      return { status: response.status, body: reply };
    },
  };
}
