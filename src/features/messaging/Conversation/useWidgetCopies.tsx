import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dialogs } from '@/platform/dialogs/dialogs';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ConversationInfoItem } from '../messages/ConversationInfoItem';
import type { DisplayType, WidgetProps } from '../widgets/ConversationWidget';
import { useWidget } from '../widgets/useWidget';
import type { ConversationScroll } from './useConversationScroll';

const SHARE_SCROLLED_AWAY = { maximized: 0.8, minimized: 0 };

/** The conversation's card twice: in the list, and folded over the list's edge while that one is scrolled away. */
export function useWidgetCopies({ offset, scrollToNewest }: ConversationScroll) {
  const Widget = useWidget();
  const [displayType, setDisplayType] = useState<DisplayType>('maximized');
  const [isPinned, setPinned] = useState(false);
  const height = useSharedValue(0);
  const share = SHARE_SCROLLED_AWAY[displayType];
  const isFading = displayType === 'maximized';

  const isScrolledAway = useDerivedValue(() => height.value > 0 && offset.value > share * height.value);
  const pinProgress = useDerivedValue<number>(() => {
    const target = isScrolledAway.value ? 1 : 0;
    return isFading ? withTiming(target) : target;
  });
  useAnimatedReaction(
    () => isScrolledAway.value,
    (now) => scheduleOnRN(setPinned, now),
  );
  const inListStyle = useAnimatedStyle(() => ({ opacity: 1 - pinProgress.value }));
  const pinnedStyle = useAnimatedStyle(() => ({ opacity: pinProgress.value }));

  if (!Widget) return {};
  const renderWidget = (props: WidgetProps) =>
    'text' in Widget ? <ConversationInfoItem {...Widget} {...props} /> : <Widget {...props} />;

  function unfold() {
    setDisplayType('maximized');
    scrollToNewest();
  }

  return {
    inList: (
      <Animated.View
        {...(isPinned && dialogs.unreachableProps)}
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={[styles.inList, inListStyle]}
      >
        {renderWidget({ displayType, onDisplayTypeChange: setDisplayType })}
      </Animated.View>
    ),
    // Always mounted, since a card may load or record something when it appears.
    pinned: (
      <Animated.View testID="pinned-widget" style={[styles.pinned, !isPinned && styles.absent, pinnedStyle]}>
        <View style={styles.column}>{renderWidget({ displayType: 'minimized', onDisplayTypeChange: unfold })}</View>
      </Animated.View>
    ),
  };
}

const styles = StyleSheet.create({
  // Off the last message, whose status stands at the very end of its row.
  inList: { paddingTop: METRICS.SPACING_4, paddingHorizontal: METRICS.SPACING_16 },
  // Whole, or bits of the messages beneath would show around the card.
  pinned: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingBottom: METRICS.SPACING_8,
    backgroundColor: COLORS.WHITE,
  },
  absent: { display: 'none' },
  column: { ...PAGE_COLUMN, paddingHorizontal: METRICS.SPACING_16 },
});
