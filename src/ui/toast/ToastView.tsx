import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown, SlideInUp, SlideOutDown, SlideOutRight, SlideOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { ToastMessageType, ToastSelectors, ToastSlice, type ToastMessage } from '@/core/toast/ToastSlice';
import { useLatest } from '@/core/useLatest';
import { useTypedSelector } from '@/core/useTypedSelector';
import { METRICS } from '@/theme/tokens';
import { ErrorBoundary } from '../ErrorBoundary';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { GLIDE, useLayoutTransition } from '../layout/useLayoutTransition';
import { useOfflineCardHeight } from '../offline/offlineCardHeight';
import { useIsSheetAtBottom } from '../sheet/engine/useIsSheetAtBottom';
import { Toast } from './Toast';

/** Offline, every request of a screen fails in the same words: one toast says it for all, until none is left. */
const duplicatesOf = (messages: ToastMessage[], { uuid, type, title, text }: ToastMessage) =>
  messages.filter(
    (other) =>
      other.uuid === uuid ||
      (type === ToastMessageType.ERROR && other.type === type && other.title === title && other.text === text),
  );

/**
 * The queue of toasts, stacked from the bottom of the area that it is given: the newest lowest.
 * While a sheet has its buttons there, they hang from the top. Either way the offline card keeps its place.
 */
export default function ToastView() {
  const messages = useTypedSelector(ToastSelectors.messages);
  const dispatch = useDispatch();
  const shownMessages = messages.filter((message) => duplicatesOf(messages, message)[0] === message);
  const latestMessages = useLatest(messages);
  // Always the same: a toast that comes would end the swipe of another.
  const onDismiss = useCallback(
    (dismissed: string) => {
      const message = latestMessages.current.find(({ uuid }) => uuid === dismissed);
      const duplicates = message ? duplicatesOf(latestMessages.current, message) : [];
      for (const { uuid } of duplicates) dispatch(ToastSlice.actions.removeMessage({ uuid }));
    },
    [dispatch, latestMessages],
  );
  const isAtTop = useIsSheetAtBottom();
  const paddingBottom = useOfflineCardHeight();
  const paddingTop = useSafeAreaInsets().top + METRICS.SPACING_8 + paddingBottom;
  const slideOut = isAtTop ? SlideOutUp : SlideOutDown;
  const layoutTransition = useLayoutTransition(GLIDE);

  return (
    <View style={[styles.column, isAtTop ? { justifyContent: 'flex-start', paddingTop } : { paddingBottom }]}>
      {shownMessages.map((message) => (
        <Animated.View
          key={message.uuid}
          testID={`animatedView-${message.uuid}`}
          entering={isAtTop ? SlideInUp : SlideInDown}
          exiting={message.type === ToastMessageType.ERROR ? SlideOutRight : slideOut}
          layout={layoutTransition}
          style={styles.place}
        >
          {/* Its own: one that can't be drawn would take all the others with it, and those to come. */}
          <ErrorBoundary onFailure={() => onDismiss(message.uuid)}>
            <Toast {...message} onDismiss={onDismiss} />
          </ErrorBoundary>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', inset: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  place: { ...PAGE_COLUMN, paddingHorizontal: METRICS.SCALED.SPACING_24, marginBottom: METRICS.SCALED.SPACING_16 },
});
