/** The cookies of framed pages, by origin and name. The browser's own would be a third party's, and out of our reach. */
const jar = new Map<string, Map<string, string>>();

export const cookieJar = {
  headerFor: (origin: string) => [...(jar.get(origin)?.values() ?? [])].join('; '),
  keep(origin: string, setCookie: string) {
    const [pair] = setCookie.split(';');
    const cookies = jar.get(origin) ?? new Map<string, string>();
    jar.set(origin, cookies.set(pair.split('=')[0], pair));
  },
  clear: () => jar.clear(),
};
