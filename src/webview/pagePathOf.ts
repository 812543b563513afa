import { decodedOnceMore } from '@/links/addresses/decodedOnceMore';
import { queryOf } from '@/links/addresses/query';
import { isRoute } from '@/links/routes/isRoute';
import { pathOf } from '@/links/routes/pathOf';

/** The path of the page that an address shows in the end: the redirect route stands for the page that it leads to. */
export function pagePathOf(url: string) {
  const target = isRoute('webview_redirect', url) && queryOf(url).get('redirect');
  return pathOf(target ? decodedOnceMore(target) : url);
}
