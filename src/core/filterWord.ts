/** Whether a name answers a search, both from `normalizeSearchable`. An empty search finds every name. */
export const filterWord = (name: string, search: string) => name.includes(search);
