import { BackHandler } from '@/platform/input/BackHandler';
import { useSubscriptionWhileFocus } from './useSubscriptionWhileFocus';

type Handler = () => boolean | null | undefined;

const subscribe = (handler: Handler) => BackHandler.addEventListener('hardwareBackPress', handler);

/** While the screen has the focus, asks the last render's handler first. True means that it dealt with the press. */
export function useAndroidBackButton(handler?: Handler) {
  useSubscriptionWhileFocus(subscribe, () => handler?.(), { didMount: true });
}
