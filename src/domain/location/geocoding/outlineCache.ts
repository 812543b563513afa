import type { Geometry } from 'geojson';

/** Oldest first. */
const outlines = new Map<string, Geometry | undefined>();
let limit = 5;

/** The outlines last fetched, by the id of their place. Reading one doesn't keep it longer. */
export const outlineCache = {
  configure(settings: { limit: number }) {
    limit = settings.limit;
  },
  get: (key: string) => (key ? outlines.get(key) : undefined),
  add(key: string, outline: Geometry | undefined) {
    outlines.delete(key);
    outlines.set(key, outline);
    for (const oldest of outlines.keys()) if (outlines.size > limit) outlines.delete(oldest);
  },
  clear: () => outlines.clear(),
  get length() {
    return outlines.size;
  },
};
