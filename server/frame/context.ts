import type { Server } from 'node:http';
import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { Faults } from './faults';
import type { Store } from './openStore';

export type BackendApp = Hono<{ Bindings: HttpBindings }>;

/** What every topic works with: nothing else of the backend is shared between them. */
export interface BackendContext {
  store: Store;
  /** The backend's clock; tests set it. Never ask `new Date()` directly. */
  now: () => Date;
  /** One line for the developer's terminal. No tokens, no passwords, no bodies. */
  log: (line: string) => void;
  faults: Faults;
  /** A code that always signs in, for the fast sign-in of test builds; absent: there is none. */
  testCode: string | undefined;
  /**
   * Called with the HTTP server once it exists: the place for a websocket. What it returns runs at the close.
   */
  onListen: (attach: (server: Server) => (() => void) | undefined) => void;
  /** Aborted when the backend closes, so that no open stream or waiting reply outlives it. */
  closed: AbortSignal;
}

/** A topic adds its routes to the app. */
export type Topic = (app: BackendApp, context: BackendContext) => void;
