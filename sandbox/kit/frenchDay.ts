/** "03/05/2024", from an ISO day or date. */
export const frenchDay = (date: string) => date.slice(0, 10).split('-').reverse().join('/');
