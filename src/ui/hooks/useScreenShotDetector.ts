import { addScreenshotListener } from '@/platform/sharing/addScreenshotListener';
import { useSubscriptionWhileFocus } from './useSubscriptionWhileFocus';

/** Hears the screenshots taken while the screen has the focus. `didMount`: for a caller that appears after that. */
export const useScreenShotDetector = (callback: () => void, options?: { didMount: boolean }) =>
  useSubscriptionWhileFocus(addScreenshotListener, callback, options);
