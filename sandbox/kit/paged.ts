import type { Context } from 'hono';

const whole = (text: string | undefined) => (/^\d+$/.test(text ?? '') ? Number(text) : undefined);

/** Answers the page of `items` that the request asks for, with the paging headers. The last page has no next one. */
export function paged<Item extends object>(
  c: Context,
  items: readonly Item[],
  defaultSize = 30,
  toWire = (item: Item): object => item,
) {
  const page = whole(c.req.query('page')) || 1;
  // A size of 0 asks for the count alone.
  const size = whole(c.req.query('itemsPerPage')) ?? whole(c.req.query('perPage')) ?? defaultSize;
  const lastPage = (size && Math.ceil(items.length / size)) || 1;

  c.header('total-items', String(items.length));
  c.header('last-page', String(lastPage));
  if (page < lastPage) c.header('next-page', String(page + 1));
  return c.json(items.slice((page - 1) * size, page * size).map((item) => toWire(item)));
}
