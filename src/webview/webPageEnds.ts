/** One row of "when the page reaches this address, do that". */
export interface WebPageEnd {
  on(url: string): boolean;
  /** Only while the page loads, or only once it has; else at either report. */
  when?: 'loading' | 'loaded';
  /** The page isn't loaded at all. */
  refuse?: true;
  /** Acts each time, and doesn't end the flow. */
  again?: true;
  act(url: string): void;
}

/** Watches one web view. The first end that acts is the last: a page reported twice never goes back twice. */
export function webPageEnds() {
  let hasEnded = false;

  function run(end: WebPageEnd | undefined, url: string) {
    if (!end || (hasEnded && !end.again)) return;
    hasEnded ||= !end.again;
    end.act(url);
  }

  return {
    reached(ends: readonly WebPageEnd[], { url, loading }: { url: string; loading: boolean }) {
      if (!url || url === 'about:blank') return;
      const now = loading ? 'loading' : 'loaded';
      const open = ends.filter(({ refuse, again, when = now }) => !refuse && when === now && (again || !hasEnded));
      run(
        open.find((end) => end.on(url)),
        url,
      );
    },
    /** A refused address stays refused after the flow has ended. */
    mayLoad(ends: readonly WebPageEnd[], url: string) {
      const refusal = ends.find((end) => end.refuse && end.on(url));
      run(refusal, url);
      return !refusal;
    },
  };
}
