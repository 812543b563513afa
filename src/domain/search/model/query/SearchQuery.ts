/** A search as the service takes it, by parameter name. What a link or a saved search brings may be of any type. */
export type SearchQuery = Record<string, unknown>;

/** A form holds null where it was emptied. */
export const omitAbsent = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined && value !== null)) as Fields;
