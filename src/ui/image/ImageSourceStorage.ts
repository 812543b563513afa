const loaded = new Map<string, Map<number, string>>();

/** The copies of each picture that have been loaded during this run, by their width in device pixels. */
export const ImageSourceStorage = {
  add(key: string, width: number, url: string) {
    loaded.set(key, (loaded.get(key) ?? new Map()).set(width, url));
  },

  /** That width, else the nearest larger one, which is still sharp, else the nearest smaller one. */
  findBestMatch(key: string, wanted: number, { downScale, upScale }: { downScale: boolean; upScale: boolean }) {
    const copies = loaded.get(key);
    if (!copies) return undefined;
    const widths = [...copies.keys()];
    const larger = Math.min(...widths.filter((width) => downScale && width > wanted));
    const smaller = Math.max(...widths.filter((width) => upScale && width < wanted));
    return copies.get(wanted) ?? copies.get(larger) ?? copies.get(smaller);
  },
};
