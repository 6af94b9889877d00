import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Thrown anywhere in a handler: the request is answered with this status and message. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
  ) {
    super(message);
  }
}
