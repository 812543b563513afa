import { logger } from '@/core/logger';

export interface MessageRow {
  /** The fields of the payload, each of which must be a text. */
  fields: readonly string[];
  handle(payload: Record<string, string>): unknown;
}

export const messageRow = <const Field extends string>(
  fields: Field[],
  handle: (payload: Record<Field, string>) => unknown,
): MessageRow => ({ fields, handle });

/** Hands a page's `{ type, payload }` to the row of that type, with the row's fields alone. */
export function handlePageMessage(rows: Record<string, MessageRow>, data: string, unknownMessage: string) {
  let message: { type?: string; payload?: Record<string, unknown> } | null;
  try {
    message = JSON.parse(data);
  } catch (error) {
    return logger.warn(String(error));
  }

  const row = Object.entries(rows).find(([type]) => type === message?.type)?.[1];
  const values = row?.fields.map((field) => [field, message?.payload?.[field]]) ?? [];
  if (row && values.every(([, value]) => typeof value === 'string')) row.handle(Object.fromEntries(values));
  else logger.error(unknownMessage);
}
