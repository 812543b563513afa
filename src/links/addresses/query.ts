type Value = string | number | boolean | null | undefined;
export type QueryParams = Record<string, Value | readonly Value[]>;

/** An address as three texts that join again; the query is without its "?", the fragment with its "#". */
export function splitAtQuery(address: string) {
  const [, base, query = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#[^]*)?$/.exec(address)!;
  return { base, query, fragment };
}

export const joinAtQuery = ({ base, query, fragment }: ReturnType<typeof splitAtQuery>) =>
  `${base}${query && '?'}${query}${fragment}`;

/** The decoded query of an address, whatever its scheme. */
export const queryOf = (address: string) => new URLSearchParams(splitAtQuery(address).query);

/** A space is written "%20", which mail and message applications read too. What has no value is left out. */
export const writeQuery = (params: QueryParams) =>
  Object.entries(params)
    .flatMap(([key, values]) =>
      [values]
        .flat()
        .flatMap((value) => (value == null ? [] : `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)),
    )
    .join('&');

/** The value of a key that the query holds exactly once. */
export function singleValueOf(query: URLSearchParams, key: string) {
  const values = query.getAll(key);
  return values.length === 1 ? values[0] : undefined;
}
