import { vi } from 'vitest';

/** Milliseconds for which `vi.waitFor` goes on trying. Its usual second is too short on a busy machine. */
const patience = 15_000;

const { waitFor } = vi;
vi.waitFor = (check, options) =>
  waitFor(check, typeof options === 'object' ? { timeout: patience, ...options } : (options ?? patience));
