import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { getActionFromUrl } from '@/links/resolution/getActionFromUrl';
import { isNavigationAction } from '@/navigation/actions';

/** Opens the screen that a link of a page stands for. A link that stands for anything else does nothing. */
export async function openLinkedScreen(url: string) {
  try {
    const action = await getActionFromUrl(url);
    if (action && isNavigationAction(action)) storeAccess.dispatch(action);
  } catch (error) {
    logger.error('A link of a web page was not resolved', error);
  }
}
