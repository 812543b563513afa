import { useCallback, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  LinearTransition,
  SlideInDown,
  SlideInUp,
  SlideOutDown,
  SlideOutRight,
  SlideOutUp,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { ToastMessageType, ToastSelectors, ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NetworkSelectors } from '@/services/connectivity/NetworkSlice';
import { METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { isOpenDialog, layers } from '../sheet/engine/layers';
import { Toast } from './Toast';

const CLOSE_RANKS = LinearTransition.duration(METRICS.ANIMATE_MEDIUM);

const isSheetAtBottom = () => !!layers.get().findLast(isOpenDialog)?.fillsBottom;

/**
 * The queue of toasts, stacked from the bottom of the area that it is given: the newest lowest.
 * While a sheet has its buttons there, or the offline banner may cover them, they hang from the top.
 */
export default function ToastView() {
  const messages = useTypedSelector(ToastSelectors.messages);
  const dispatch = useDispatch();
  const onDismiss = useCallback((uuid: string) => dispatch(ToastSlice.actions.removeMessage({ uuid })), [dispatch]);
  const isOffline = !useTypedSelector(NetworkSelectors.isActive);
  const isAtTop = useSyncExternalStore(layers.subscribe, isSheetAtBottom) || isOffline;
  const paddingTop = useSafeAreaInsets().top + METRICS.SPACING_8;
  const slideOut = isAtTop ? SlideOutUp : SlideOutDown;

  return (
    <View style={[styles.column, isAtTop && { justifyContent: 'flex-start', paddingTop }]}>
      {messages.map((message) => (
        <Animated.View
          key={message.uuid}
          testID={`animatedView-${message.uuid}`}
          entering={isAtTop ? SlideInUp : SlideInDown}
          exiting={message.type === ToastMessageType.ERROR ? SlideOutRight : slideOut}
          layout={CLOSE_RANKS}
          style={styles.place}
        >
          <Toast {...message} onDismiss={onDismiss} />
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', inset: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  place: { ...PAGE_COLUMN, paddingHorizontal: METRICS.SCALED.SPACING_24, marginBottom: METRICS.SCALED.SPACING_16 },
});
