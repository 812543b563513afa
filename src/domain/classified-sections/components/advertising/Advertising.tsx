/*
 * Draws an offer as a white card: an optional picture beside the title, then the text, then an
 * optional line in the brand colour. It holds no state and knows nothing of where the offer comes
 * from; the caller passes the words and decides in onPress what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { NetworkImage } from '@/ui/image/NetworkImage';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';

interface Props {
  /**
   * When it is missing or empty no picture is drawn, and the title, which has flex 1, takes the
   * whole row.
   */
  bannerImage?: string;
  title?: string;
  text?: string;
  /**
   * Left out when empty, so that the card's gap adds no blank space under the text.
   */
  linkText?: string;
  /**
   * The card calls it without arguments, so the press event never reaches the caller.
   */
  onPress(): void;
}

/** A partner's card. All of it is one link, its link text included. */
export function Advertising({ bannerImage, title, text, linkText, onPress }: Props) {
  return (
    <RipplePressable
      role="link"
      backgroundRippleColor={BackgroundRippleColor.WHITE}
      onPress={() => onPress()}
      style={styles.card}
    >
      <View style={styles.heading}>
        {!!bannerImage && <NetworkImage source={{ uri: bannerImage }} style={styles.banner} />}
        <Text size={14} fontWeight={600} style={[styles.text, styles.title]}>
          {title}
        </Text>
      </View>
      <Text size={14} style={styles.text}>
        {text}
      </Text>
      {!!linkText && (
        <Text size={14} fontWeight={600} style={[styles.text, styles.link]}>
          {linkText}
        </Text>
      )}
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: METRICS.SPACING_12,
    padding: METRICS.SCALED.SPACING_16,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS.soft,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  banner: { width: METRICS.GRID_48, height: METRICS.GRID_48, borderRadius: 10 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  title: { flex: 1 },
  link: { color: COLORS.BRAND },
});
