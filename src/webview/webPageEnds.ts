import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { isRoute } from '@/links/routes/isRoute';
import type { WebRouteId } from '@/links/routes/WebRouteId';

interface PageState {
  url: string;
  loading?: boolean;
  canGoBack?: boolean;
}

/** One row of "when the page reaches this address, do that". */
export interface WebPageEnd {
  /** A route counts on the service's own site only. A test is asked about every address, a bank's too. */
  on: WebRouteId | readonly WebRouteId[] | ((url: string, page: PageState) => boolean);
  /** Only while the page loads, or only once it has; else at either report. */
  when?: 'loading' | 'loaded';
  /** The page isn't loaded at all. */
  blocksPage?: true;
  /** Acts each time, and doesn't end the flow. */
  isRepeated?: true;
  act(url: string): void;
}

const matches = ({ on }: WebPageEnd, page: PageState) =>
  typeof on === 'function'
    ? on(page.url, page)
    : [on].flat().some((id) => isRoute(id, page.url)) && isQuorvelUrl(page.url);

/** Watches one web view. The first end that acts is the last: a page reported twice never goes back twice. */
export function webPageEnds() {
  let hasEnded = false;

  function run(end: WebPageEnd | undefined, url: string) {
    if (!end || (hasEnded && !end.isRepeated)) return;
    hasEnded ||= !end.isRepeated;
    end.act(url);
  }

  return {
    reached(ends: readonly WebPageEnd[], page: PageState) {
      const { url, loading } = page;
      if (!url || url === 'about:blank') return;
      const now = loading ? 'loading' : 'loaded';
      const open = ends.filter(
        ({ blocksPage, isRepeated, when = now }) => !blocksPage && when === now && (isRepeated || !hasEnded),
      );
      run(
        open.find((end) => matches(end, page)),
        url,
      );
    },
    /** A refused address stays refused after the flow has ended. */
    mayLoad(ends: readonly WebPageEnd[], url: string) {
      const refusal = ends.find((end) => end.blocksPage && matches(end, { url }));
      run(refusal, url);
      return !refusal;
    },
  };
}
