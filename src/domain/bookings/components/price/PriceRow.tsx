/*
 * Lays out one line of a price list, with a title on the left and an amount on the right,
 * optionally preceded by a struck-through one. The look sets the font of title and amount alike,
 * while the callbacks decide whether the title is a link and whether an information button follows
 * it.
 */
import { PixelRatio, StyleSheet } from 'react-native';
import { IconInformation } from '@/theme/icons/icons';
import { MAX_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { ClickableText } from '@/ui/text/ClickableText';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { depositT } from '../conditions/texts';

/**
 * Grows with the system's font size up to the cap that Text uses: 112 at a scale of 1, and 140 at
 * 1.25 if the cap allows it. It is computed once when the module loads, so a later change of the
 * font size doesn't reach it.
 */
const TITLE_WIDTH = 112 * Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);

const FONTS = {
  plain: {},
  total: { fontWeight: 600 },
  deposit: { fontWeight: 600, size: 18 },
  sum: { fontWeight: 700 },
} as const;

interface Props {
  title: string;
  amount: string;
  look?: keyof typeof FONTS;
  /** Struck through, before the amount. */
  formerAmount?: string;
  /**
   * Colours the amount only; the title keeps its colour.
   */
  isOffer?: boolean;
  /** Makes the title a link. */
  onPress?(): void;
  /** Puts an information button after the title. */
  onInformation?(): void;
}

export function PriceRow({ title, amount, look = 'plain', formerAmount, isOffer, onPress, onInformation }: Props) {
  const font = FONTS[look];
  // Without a button the title starts from a width of 0 and wraps within the room that the amounts
  // leave. The !! before the former amount matters for an empty string, which React Native refuses
  // to render outside a Text.
  return (
    <Row align="flex-end" gap={METRICS.SPACING_8} style={styles.row}>
      <Row align="flex-end" gap={METRICS.SPACING_8} style={[styles.title, !!onInformation && styles.withButton]}>
        <ClickableText {...font} onPress={onPress} style={[styles.text, styles.wraps, onPress && styles.link]}>
          {title}
        </ClickableText>
        {onInformation && (
          <TrackedTouchableOpacity
            aria-label={depositT('title')}
            hitSlop={METRICS.SPACING_16}
            onPress={onInformation}
            style={styles.information}
          >
            <IconInformation size={16} color={COLORS.GREY_3} />
          </TrackedTouchableOpacity>
        )}
      </Row>
      {!!formerAmount && <Text style={[styles.text, styles.struck]}>{formerAmount}</Text>}
      <Text {...font} style={[styles.text, isOffer && styles.offer]}>
        {amount}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  // The amount goes below a long word and its button that leave it no room.
  withButton: { flexBasis: TITLE_WIDTH },
  text: { lineHeight: 24, color: COLORS.BLACK },
  information: { marginBottom: METRICS.SPACING_4 },
  wraps: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  struck: { color: COLORS.NEUTRAL_DARK_GRAY, textDecorationLine: 'line-through' },
  offer: { color: COLORS.INFO },
});
