import type { MiddlewareHandler } from 'hono';
import { type Query, queryOf } from '@sandbox/kit/queryOf';
import { seeded } from '@sandbox/kit/seeded';

export interface JournalEntry {
  method: string;
  /** From the root of the origin, without the query. */
  path: string;
  query: Query;
  /** By lower-case name. */
  headers: Record<string, string>;
  /** JSON and forms as records, files as their `name`, `type` and `size`. */
  body?: unknown;
  /** Absent until the answer has left, and for good when the request was aborted. */
  status?: number;
}

export const journal = seeded<JournalEntry[]>(() => []);

async function readBody(request: Request) {
  const type = request.headers.get('content-type') ?? '';
  const bytes = Buffer.from(await request.clone().arrayBuffer());
  if (bytes.length === 0) return undefined;
  try {
    if (type.includes('json')) return JSON.parse(bytes.toString());
    if (!type.includes('form')) return type.startsWith('text/') ? bytes.toString() : { type, size: bytes.length };

    const fields: Record<string, unknown> = {};
    const form = (await new Response(bytes, { headers: { 'content-type': type } }).formData()) as unknown;
    for (const [name, value] of form as Iterable<[string, string | File]>) {
      fields[name] = typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size };
    }
    return fields;
  } catch {
    // A malformed body is just what a test would want to see.
    return bytes.toString();
  }
}

export const keepJournal: MiddlewareHandler = async (c, next) => {
  const { method, path } = c.req;
  const body = await readBody(c.req.raw);
  const entry: JournalEntry = { method, path, query: queryOf(c), headers: c.req.header(), body };
  journal.push(entry);
  await next();
  if (!c.env.incoming.socket.destroyed) entry.status = c.res.status;
};
