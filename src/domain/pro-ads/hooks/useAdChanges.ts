import { useCallback, useRef } from 'react';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { useDidFocus } from '@/ui/hooks/useDidFocus';

/**
 * For a list of the member's own ads. `onChange`: an ad has been changed, wherever that was done, and may stand there as it
 * was before. It is called at once, or when the list is back in front. `onReturn` is called at any other focus.
 * Yields a function for whoever leads to a change that may come to an end unseen.
 */
export function useAdChanges(onChange: () => void, onReturn?: () => void) {
  const isInFrontNow = useIsInFrontNow();
  const isChangeExpected = useRef(false);
  const expectChange = useCallback(() => {
    isChangeExpected.current = true;
  }, []);

  const noteChange = () => (isInFrontNow() ? onChange() : expectChange());
  useActionObserver(ClassifiedRemoveSlice.actions.requestSuccess, noteChange);
  // What is held of an ad is forgotten once it has changed on the server.
  useActionObserver(ClassifiedDetailsSlice.actions.remove, noteChange);

  useDidFocus(() => {
    const react = isChangeExpected.current ? onChange : onReturn;
    isChangeExpected.current = false;
    react?.();
  });
  return expectChange;
}
