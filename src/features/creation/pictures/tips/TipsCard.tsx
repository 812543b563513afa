/*
 * Renders a tracked, pressable card with an illustration and two lines of text that invites the
 * user to open the photo tips. It neither opens the tips nor decides whether it should be shown:
 * its owner does both.
 */
import { StyleSheet, View } from 'react-native';
import { IconMibbleImage } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { cameraModalT } from '../adding/texts';

export function TipsCard({ onPress }: { onPress(): void }) {
  // The wrapper calls onPress without arguments, so a press event cannot reach a callback that has
  // an optional parameter.
  return (
    <TrackedPressable
      label={TOUCH.AD_CREATION_PICTURES_TIPS_CARD}
      backgroundRippleColor={BackgroundRippleColor.GREY}
      onPress={() => onPress()}
      style={styles.card}
    >
      <IconMibbleImage size={80} />
      <View style={styles.texts}>
        <Text size="small" style={styles.title}>
          {cameraModalT('tipsCard.title')}
        </Text>
        <Text size="small" fontWeight={700} style={styles.link}>
          {cameraModalT('tipsCard.link')}
        </Text>
      </View>
    </TrackedPressable>
  );
}

const { SPACING_4, SPACING_12, SPACING_16, SPACING_24 } = METRICS;

/**
 * The texts take the width that the illustration leaves, so a long translation wraps inside the
 * card instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_16,
    marginVertical: SPACING_12,
    marginHorizontal: SPACING_24,
    padding: SPACING_12,
    borderRadius: 12,
    backgroundColor: COLORS.PAPER_3,
  },
  texts: { flex: 1, gap: SPACING_4 },
  title: { lineHeight: 20, color: COLORS.BLACK },
  link: { lineHeight: 20, color: COLORS.BRAND },
});
