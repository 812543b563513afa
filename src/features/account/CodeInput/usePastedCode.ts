import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useEffectEvent } from '@/core/useEffectEvent';
import { clipboard } from '@/platform/sharing/clipboard';

/** Offers the clipboard's text each time the member comes back: they may have left to copy a code. */
export function usePastedCode(onText: (text: string) => void) {
  const offer = useEffectEvent(onText);

  useEffect(() => {
    let isShown = true;
    let hasLeft = false;
    const subscription = AppState.addEventListener('change', async (state) => {
      if (state === 'background') hasLeft = true;
      // An iPhone asks for leave to paste in a dialog that makes us inactive: its answer must not raise it again.
      if (state !== 'active' || !hasLeft) return;
      hasLeft = false;
      const text = await clipboard.read().catch(() => '');
      if (text && isShown) offer(text.trim());
    });
    return () => {
      isShown = false;
      subscription.remove();
    };
  }, []);
}
