import { useScrollEventsHandlersDefault, type ScrollEventsHandlersHookType } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { useSharedValue } from 'react-native-reanimated';

type Handlers = ReturnType<ScrollEventsHandlersHookType>;
type Handler = NonNullable<Handlers['handleOnScroll']>;

/** The library's handler, but deaf to what it brings about itself. */
function useOneAnswerAtATime(library: Handlers, name: keyof Handlers) {
  const handler = library[name];
  const isAnswering = useSharedValue(false);
  return useCallback<Handler>(
    (event, context) => {
      'worklet';
      if (isAnswering.get()) return;
      isAnswering.set(true);
      library[name]?.(event, context);
      isAnswering.set(false);
    },
    // `library` itself is another at each render.
    // oxlint-disable-next-line react/exhaustive-deps
    [handler, isAnswering],
  );
}

/**
 * While a sheet moves, the library answers each scroll of its content, and its end, by scrolling back. An iPhone reports
 * that as another scroll and its end before it returns: answered in their turn, without end, they would end the
 * application. With one guard for both, the content could come to rest elsewhere.
 */
export const useScrollAnswers: ScrollEventsHandlersHookType = (scrollableRef, contentOffsetY) => {
  const library = useScrollEventsHandlersDefault(scrollableRef, contentOffsetY);
  return {
    ...library,
    handleOnScroll: useOneAnswerAtATime(library, 'handleOnScroll'),
    handleOnMomentumEnd: useOneAnswerAtATime(library, 'handleOnMomentumEnd'),
  };
};
