/*
 * French is the default: only a header that begins with "en", such as "en-GB", gives English.
 */
import type { Context } from 'hono';

export const inLanguageOf = (c: Context, { fr, en }: { fr: string; en: string }) =>
  c.req.header('accept-language')?.startsWith('en') ? en : fr;
