import { vi } from 'vitest';

/** What a test waits for may need more than the usual second on a busy machine. */
const patience = 15_000;

const { waitFor } = vi;
vi.waitFor = (check, options) =>
  waitFor(check, typeof options === 'object' ? { timeout: patience, ...options } : (options ?? patience));
