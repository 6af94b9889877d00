import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';
import { z } from 'zod';

/** A request that is to fail or to be slow, so that developers see what the app does then. */
export const faultForm = z.object({
  /** The exact path, or the beginning of one and a star: "/assets/audio/*". */
  path: z.string().startsWith('/'),
  method: z.string().toUpperCase().optional(),
  /** Milliseconds before anything happens. With a very large number, there is never an answer. */
  delay: z
    .int()
    .min(0)
    .max(2 ** 31 - 1)
    .default(0),
  /** The request gets this status as its answer, and isn't handled. */
  status: z.int().min(400).max(599).optional(),
  /** The connection drops: before the request is handled, or after it, so that only the reply is lost. */
  lost: z.enum(['request', 'reply']).optional(),
  /** How many requests it hits. If undefined, it hits all, until the faults are cleared. */
  times: z.int().min(1).optional(),
});

export type Fault = z.output<typeof faultForm>;

export interface Faults {
  add: (fault: z.input<typeof faultForm>) => void;
  clear: () => void;
  /** Finds the fault that hits this request, if there is one, and counts it as used once more. */
  take: (method: string, path: string) => Fault | undefined;
}

export function createFaults(): Faults {
  let faults: Fault[] = [];
  return {
    add: (fault) => {
      faults.push(faultForm.parse(fault));
    },
    clear: () => {
      faults = [];
    },
    take: (method, path) => {
      const fault = faults.find((one) => (one.method ?? method) === method && matches(one.path, path));
      if (fault?.times) {
        fault.times -= 1;
        if (fault.times === 0) faults = faults.filter((one) => one !== fault);
      }
      return fault;
    },
  };
}

function matches(pattern: string, path: string) {
  return pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
}

export function meetFaults(faults: Faults, closed: AbortSignal) {
  return createMiddleware<{ Bindings: HttpBindings }>(async (c, next) => {
    const fault = faults.take(c.req.method, c.req.path);
    if (!fault) return next();
    if (fault.delay) await wait(fault.delay, undefined, { signal: closed }).catch(() => {});
    if (closed.aborted) return RESPONSE_ALREADY_SENT;
    if (fault.status) {
      const body = { success: false, error_message: 'This request was told to fail' };
      return Response.json(body, { status: fault.status });
    }
    if (fault.lost !== 'request') await next();
    if (fault.lost) {
      c.env.incoming.socket.destroy();
      c.res = RESPONSE_ALREADY_SENT;
    }
  });
}
