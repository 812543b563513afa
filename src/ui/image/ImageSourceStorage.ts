const copiesByKey = new Map<string, Map<number, string>>();

/** The copies of each picture that have been loaded during this run, by their width in device pixels. */
export const ImageSourceStorage = {
  add(key: string, width: number, url: string) {
    copiesByKey.set(key, (copiesByKey.get(key) ?? new Map()).set(width, url));
  },

  /** That width, else the nearest larger one, which is still sharp, else the nearest smaller one. */
  findBestMatch(key: string, wantedWidth: number, { downScale, upScale }: { downScale: boolean; upScale: boolean }) {
    const copies = copiesByKey.get(key);
    if (!copies) return undefined;
    const widths = [...copies.keys()];
    const larger = Math.min(...widths.filter((width) => downScale && width > wantedWidth));
    const smaller = Math.max(...widths.filter((width) => upScale && width < wantedWidth));
    return copies.get(wantedWidth) ?? copies.get(larger) ?? copies.get(smaller);
  },
};
