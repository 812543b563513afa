import { isIos } from '@/core/flavour';
import { browserTab } from '@/platform/links/browserTab';

/** Never fails, also when no view is open. */
export async function dismissSafariView() {
  if (isIos()) await browserTab.dismiss();
}
