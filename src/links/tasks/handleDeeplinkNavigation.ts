import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { offerLink } from './offerLink';

/** At start and after each sign-in: gives the link that waits its turn. True when it opened a screen. */
export function* handleDeeplinkNavigation() {
  const link = initialDeeplinkUrl.getInitialUrl();
  return !!link && (yield* offerLink(link, true));
}
