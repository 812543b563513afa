/** The cookies of framed pages, by origin and name. The browser's own would be a third party's, and out of our reach. */
const cookiesByOrigin = new Map<string, Map<string, string>>();

export const cookieJar = {
  headerFor: (origin: string) => [...(cookiesByOrigin.get(origin)?.values() ?? [])].join('; '),
  keep(origin: string, setCookie: string) {
    const [pair] = setCookie.split(';');
    const cookies = cookiesByOrigin.get(origin) ?? new Map<string, string>();
    cookiesByOrigin.set(origin, cookies.set(pair.split('=')[0], pair));
  },
  clear: () => cookiesByOrigin.clear(),
};
