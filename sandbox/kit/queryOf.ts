import type { Context } from 'hono';

export type Query = Record<string, string | string[]>;

/** The query of a request. `ids[]=a`, and a name given twice, become lists under the bare name. */
export const queryOf = (c: Context): Query =>
  Object.fromEntries(
    Object.entries(c.req.queries()).map(([name, values]) =>
      name.endsWith('[]') ? [name.slice(0, -2), values] : [name, values.length > 1 ? values : values[0]],
    ),
  );

/** The values of one parameter, however it was sent; nothing when it wasn't. */
export const listOf = (c: Context, name: string) => c.req.queries(`${name}[]`) ?? c.req.queries(name);
