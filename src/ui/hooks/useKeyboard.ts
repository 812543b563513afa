import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { Keyboard } from '@/platform/input/Keyboard';

type Listener = Parameters<typeof Keyboard.addListener>[1];

/** Android's keyboard tells nothing before it moves: `triggerBeforeAnimation` is for iOS. */
export function useKeyboard(onShow: Listener, onHide: Listener = () => {}, { triggerBeforeAnimation = false } = {}) {
  const show = useEffectEvent(onShow);
  const hide = useEffectEvent(onHide);
  const moment = triggerBeforeAnimation ? 'Will' : 'Did';

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(`keyboard${moment}Show`, show),
      Keyboard.addListener(`keyboard${moment}Hide`, hide),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [moment]);
}
