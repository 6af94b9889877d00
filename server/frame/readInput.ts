import type { Context } from 'hono';
import type { z } from 'zod';
import { Refusal } from './Refusal';

/** The request's JSON body in the wanted form; anything else is refused with 400 and the reason. */
export async function readBody<Schema extends z.ZodType>(c: Context, schema: Schema) {
  let body: unknown;
  try {
    body = await c.req.json();
  } catch {
    throw new Refusal(400, 'The body is not valid JSON');
  }
  return readValue(body, schema);
}

/** The same for the parameters in the address: `readQuery(c, z.object({ page: z.coerce.number() }))`. */
export function readQuery<Schema extends z.ZodType>(c: Context, schema: Schema) {
  return readValue(c.req.query(), schema);
}

export function readValue<Schema extends z.ZodType>(value: unknown, schema: Schema): z.output<Schema> {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  const [issue] = result.error.issues;
  const place = issue?.path.join('.');
  throw new Refusal(400, [place, issue?.message].filter(Boolean).join(': '));
}
