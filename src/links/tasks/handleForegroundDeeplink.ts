import type { onNewDeeplinkUrl } from '@/core/session/bootstrapActions';
import { untilReady } from '@/core/session/untilReady';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { offerLink } from './offerLink';

/** A link that the system hands to the running application. */
export function* handleForegroundDeeplink({ payload: { initialUrl: link } }: ReturnType<typeof onNewDeeplinkUrl>) {
  if (!link) return;
  // During start-up a member still looks like a visitor, and the first screen would cover the link's.
  yield* untilReady();
  initialDeeplinkUrl.setInitialUrl(link);
  yield* offerLink(link);
}
