import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiT } from '@/services/texts';
import { IconCross } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { TouchableView } from '../touch/TouchableView';
import { errorNotificationT as t } from './texts';

const HEIGHT = 85;
const SLIDE_TIMING = { duration: METRICS.ANIMATE_MEDIUM, easing: Easing.quad };

interface Props {
  isVisible?: boolean;
  title?: string;
  error?: string;
  /** There no status bar lies over it. */
  isInSheet?: boolean;
  onClose?(): void;
}

/** A banner that slides down from the top of its screen. It never hides itself. */
export function ErrorNotification(props: Props) {
  const { isVisible = false, title, error = apiT('errors.default'), isInSheet, onClose } = props;
  const insets = useSafeAreaInsets();
  const top = isInSheet ? 0 : insets.top;
  const height = top + HEIGHT;
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isVisible ? 0 : -height, SLIDE_TIMING) }],
  }));
  const heading = title || t('title');

  useAnnouncement(isVisible && `${heading}. ${error}`);

  return (
    <Animated.View
      role="alert"
      aria-hidden={!isVisible}
      style={[styles.banner, { height, paddingTop: top }, slideStyle]}
    >
      <TouchableView
        accessibilityHint={t('close')}
        disabled={!isVisible}
        disableTracking
        onPress={onClose}
        style={styles.content}
      >
        <Text numberOfLines={1} fontWeight={700} style={styles.title}>
          {heading}
        </Text>
        <Text numberOfLines={2} style={styles.error}>
          {error}
        </Text>
        <View style={styles.cross}>
          <IconCross size={16} color={COLORS.BLACK} />
        </View>
      </TouchableView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 2,
    width: '100%',
    borderBottomWidth: 1,
    borderBottomColor: COLORS.GREY_3,
    backgroundColor: COLORS.WHITE,
  },
  // No padding below: the height is fixed, and the message's second line needs that room.
  content: { flex: 1, paddingTop: METRICS.SCALED.SPACING_12, paddingHorizontal: METRICS.SCALED.SPACING_16 },
  title: { marginRight: METRICS.SCALED.SPACING_24, lineHeight: 20, color: COLORS.ERROR },
  error: { marginTop: METRICS.SCALED.SPACING_4, lineHeight: 20, color: COLORS.BLACK },
  cross: { position: 'absolute', top: METRICS.SCALED.SPACING_16, right: METRICS.SCALED.SPACING_16 },
});
