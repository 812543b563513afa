import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition, SlideInDown, SlideOutDown, SlideOutRight } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { ToastMessageType, ToastSelectors, ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { Toast } from './Toast';

const CLOSE_RANKS = LinearTransition.duration(METRICS.ANIMATE_MEDIUM);

/** The queue of toasts, stacked from the bottom of the area that it is given: the newest lowest. */
export default function ToastView() {
  const messages = useTypedSelector(ToastSelectors.messages);
  const dispatch = useDispatch();
  const onDismiss = useCallback((uuid: string) => dispatch(ToastSlice.actions.removeMessage({ uuid })), [dispatch]);

  return (
    <View style={styles.column}>
      {messages.map((message) => (
        <Animated.View
          key={message.uuid}
          testID={`animatedView-${message.uuid}`}
          entering={SlideInDown}
          exiting={message.type === ToastMessageType.ERROR ? SlideOutRight : SlideOutDown}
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
