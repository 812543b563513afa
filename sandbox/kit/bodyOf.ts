import type { Context } from 'hono';
import { problem } from './problem';

/** The JSON record that a request carries. Nothing vouches for its fields, so all are optional. */
export async function bodyOf<Body extends object>(c: Context): Promise<Partial<Body>> {
  const body: unknown = await c.req.json().catch(() => undefined);
  if (typeof body !== 'object' || body === null) throw problem(400, 'The body is not a JSON record.');
  return body;
}
