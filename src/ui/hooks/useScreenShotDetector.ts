import { addScreenshotListener } from '@/platform/sharing/addScreenshotListener';
import { useSubscriptionWhileFocus } from './useSubscriptionWhileFocus';

/** Hears the screenshots taken while the screen has the focus. */
export const useScreenShotDetector = (callback: () => void) =>
  useSubscriptionWhileFocus(addScreenshotListener, callback);
