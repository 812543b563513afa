import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type DerivedValue } from 'react-native-reanimated';
import { IconWavingHandOutlined } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { replyRequestedT } from './texts';

const SHADOW_OPACITY = 0.16;
const SHADOW_REACH = 15;

/** The band that tells the member that an answer is expected of them. `shadowOpacity` goes from 0 to 1. */
export function AnswerRequiredDisplay({ shadowOpacity }: { shadowOpacity?: DerivedValue<number> }) {
  const fadeStyle = useAnimatedStyle(() => ({ opacity: SHADOW_OPACITY * (shadowOpacity?.value ?? 0) }));
  return (
    <View style={styles.band}>
      <IconWavingHandOutlined size={METRICS.GRID_16} color={COLORS.BRAND} />
      <Text size="small" fontWeight={600} numberOfLines={1} style={styles.text}>
        {replyRequestedT('text')}
      </Text>
      <Animated.View style={[styles.shadow, fadeStyle]}>
        <LinearGradient colors={[COLORS.GREY_3, `${COLORS.GREY_3}00`]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: METRICS.GRID_40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
    backgroundColor: COLORS.BRAND_LIGHTER,
  },
  text: { flexShrink: 1, color: COLORS.BRAND },
  shadow: { position: 'absolute', left: 0, right: 0, bottom: -SHADOW_REACH, height: SHADOW_REACH },
});
