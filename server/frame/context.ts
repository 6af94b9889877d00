import type { Server } from 'node:http';
import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { Faults } from './faults';
import type { Store } from './openStore';

export type BackendApp = Hono<{ Bindings: HttpBindings }>;

/** What every topic gets from the backend. */
export interface BackendContext {
  store: Store;
  /** The backend's clock; tests set it. Never ask `new Date()` directly. */
  now: () => Date;
  /** One line for the developer's terminal. No tokens, no passwords, no bodies. */
  log: (line: string) => void;
  faults: Faults;
  /** A sign-in code that always works, for the fast sign-in of test builds. Undefined if there is none. */
  testCode: string | undefined;
  /**
   * Takes a function that is called with the HTTP server as soon as it runs, to add a websocket for example. What that
   * function returns is called when the backend closes.
   */
  onListen: (attach: (server: Server) => (() => void) | undefined) => void;
}

/** A part of the backend, such as the workouts. It adds its own routes. */
export type Topic = (app: BackendApp, context: BackendContext) => void;
