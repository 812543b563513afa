import { useScrollEventsHandlersDefault, type ScrollEventsHandlersHookType } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { useSharedValue } from 'react-native-reanimated';

type ScrollHandler = NonNullable<ReturnType<ScrollEventsHandlersHookType>['handleOnScroll']>;

/**
 * While a sheet moves, the library answers each scroll of its content by scrolling back. An iPhone reports that before it
 * returns: answered in its turn, without end, it would end the application.
 */
export const useScrollAnswers: ScrollEventsHandlersHookType = (scrollableRef, contentOffsetY) => {
  const library = useScrollEventsHandlersDefault(scrollableRef, contentOffsetY);
  const isAnswering = useSharedValue(false);
  const handleOnScroll = useCallback<ScrollHandler>(
    (event, context) => {
      'worklet';
      if (isAnswering.get()) return;
      isAnswering.set(true);
      library.handleOnScroll?.(event, context);
      isAnswering.set(false);
    },
    // `library` itself is another at each render.
    // oxlint-disable-next-line react/exhaustive-deps
    [library.handleOnScroll, isAnswering],
  );
  return { ...library, handleOnScroll };
};
