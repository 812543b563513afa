import { joinAtQuery, queryOf, splitAtQuery, writeQuery, type QueryParams } from './query';

/** A key that is there already keeps its place and takes the new value. */
export function addQueryParamsToUrl(url: string, params: QueryParams = {}) {
  const query = queryOf(url);
  const presentParams = Object.fromEntries([...query.keys()].map((key) => [key, query.getAll(key)]));
  return joinAtQuery({ ...splitAtQuery(url), query: writeQuery({ ...presentParams, ...params }) });
}
