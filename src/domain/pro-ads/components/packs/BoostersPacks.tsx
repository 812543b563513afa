/*
 * Lays out the booster packs as a horizontal radio group and scrolls the chosen card to the
 * middle. The selection belongs to the parent: a press scrolls the strip and reports the id, and
 * the card changes its look when the new `selectedPackId` comes down. Centring rests on slots of
 * equal width and on side padding worked out from the measured width of the strip. A skeleton with
 * the same card size and vertical padding takes its place during a load.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
// On Android a sheet keeps every drag from the platform's own scroll view.
import { ScrollView } from 'react-native-gesture-handler';
import { centsIfAny, formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { IconCheck } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { type BoosterPackId, type PackWithDetails, POPULAR_PACK_ID } from '../../model/BoosterPack';
import { t } from './texts';

const CARD = { width: 184, height: 220, radius: 16 };
/**
 * A card with its margins on both sides, which is the distance from one card to the next. With
 * margins of 12 it is 184 + 24 = 208. `centre` is right just as long as the `card` style uses
 * these same two values.
 */
const SLOT_WIDTH = CARD.width + 2 * METRICS.SPACING_12;

interface Props {
  packsWithDetails: PackWithDetails[];
  selectedPackId: BoosterPackId;
  onPress(id: BoosterPackId): void;
  locale: string;
}

/** A strip of cards that keeps the chosen one in its middle. */
export function BoostersPacks({ packsWithDetails, selectedPackId, onPress, locale }: Props) {
  const strip = useRef<ScrollView>(null);
  // Its own width: on a tablet a sheet is narrower than the window.
  const [width, setWidth] = useState(0);

  // The side padding is half of what a slot leaves free, so offset 0 centres the first card and
  // each further card needs one slot more. In a strip 400 wide with slots of 208, the padding is
  // 96; the card at position 2 starts at 96 + 416 = 512, and an offset of 416 puts its slot
  // between 96 and 304, around the middle at 200.
  function centre(id: BoosterPackId, animated: boolean) {
    // An id that isn't among the packs gives -1, and the strip stays where it is.
    const position = packsWithDetails.findIndex((pack) => pack.id === id);
    if (position >= 0) strip.current?.scrollTo({ x: position * SLOT_WIDTH, animated });
  }

  // A press on the chosen card is still reported, but doesn't scroll.
  function choose(id: BoosterPackId) {
    if (id !== selectedPackId) centre(id, true);
    onPress(id);
  }

  // The width is 0 until the first layout, and `Math.max` keeps the padding from going negative.
  // The measured width then changes the padding, which changes the content size, and that is the
  // moment to centre the card, at once and without animation.
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={() => centre(selectedPackId, false)}
      contentContainerStyle={styles.strip}
    >
      <View role="radiogroup" style={[styles.row, { paddingHorizontal: Math.max(0, (width - SLOT_WIDTH) / 2) }]}>
        {packsWithDetails.map((pack) => (
          <PackCard key={pack.id} pack={pack} locale={locale} isSelected={pack.id === selectedPackId} choose={choose} />
        ))}
      </View>
    </ScrollView>
  );
}

type CardProps = { pack: PackWithDetails; locale: string; isSelected: boolean; choose(id: BoosterPackId): void };

/**
 * A rate of 0 or none at all gives no discount tag. The `!!` keeps a bare 0 from being rendered
 * outside a text, which React Native refuses.
 */
function PackCard({ pack, locale, isSelected, choose }: CardProps) {
  const { id, amount, unitPrice, discountRate, price } = pack;
  return (
    <RipplePressable
      role="radio"
      aria-checked={isSelected}
      activeOpacity={0.5}
      onPress={() => choose(id)}
      style={[styles.card, isSelected && styles.selected]}
    >
      {id === POPULAR_PACK_ID && (
        <View style={[styles.popular, isSelected && styles.popularOnSelected]}>
          <Tag tagTheme={TAG_THEMES.POPULAR} />
        </View>
      )}
      {isSelected && (
        <View style={styles.check}>
          <IconCheck size={20} color={COLORS.BRAND} />
        </View>
      )}
      <Text size={42} fontWeight={700} style={styles.amount}>
        {amount}
      </Text>
      <Text size="h4" fontWeight={700} style={styles.text}>
        {t('boosters.title')}
      </Text>
      <Text size="h6" fontWeight={700} style={[styles.text, styles.unitPrice]}>
        {t('boosters.unitPrice', {
          value: formatIntlPrice(unitPrice, locale, price.currency, centsIfAny(unitPrice)) ?? '',
        })}
      </Text>
      {!!discountRate && <Tag tagTheme={{ ...TAG_THEMES.DISCOUNT, text: `-${discountRate}%` }} />}
    </RipplePressable>
  );
}

/**
 * Three bones are centred, and what goes past the edges is cut off.
 */
export function BoostersPacksSkeleton() {
  return (
    <Skeleton gap={METRICS.SPACING_24} style={[styles.strip, styles.row, styles.bones]}>
      <Bone {...CARD} />
      <Bone {...CARD} />
      <Bone {...CARD} />
    </Skeleton>
  );
}

/**
 * `popular` is placed from the inner edge of the border. When that grows from 1 to 2, `top` goes
 * from -14 to -15, and the tag stays 13 above the outer edge in both states.
 */
const styles = StyleSheet.create({
  // Room for the tag above a card, and for the shadow below.
  strip: { paddingTop: METRICS.SPACING_32, paddingBottom: METRICS.SPACING_24 },
  row: { flexDirection: 'row' },
  bones: { justifyContent: 'center', overflow: 'hidden' },
  card: {
    alignItems: 'center',
    width: CARD.width,
    minHeight: CARD.height,
    marginHorizontal: METRICS.SPACING_12,
    // With the border it comes to the same in both states: nothing moves at a choice.
    paddingTop: METRICS.SPACING_28 + 1,
    borderRadius: CARD.radius,
    borderWidth: 1,
    borderColor: COLORS.GREY_1,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS.soft,
  },
  selected: { paddingTop: METRICS.SPACING_28, borderWidth: 2, borderColor: COLORS.BRAND },
  popular: { position: 'absolute', top: -14, left: 0, right: 0, alignItems: 'center' },
  popularOnSelected: { top: -15 },
  check: { position: 'absolute', top: METRICS.SPACING_12, right: METRICS.SPACING_12 },
  amount: { lineHeight: 52, color: COLORS.BLACK },
  text: { lineHeight: 28, textAlign: 'center', color: COLORS.BLACK },
  unitPrice: { marginVertical: METRICS.SPACING_12 },
});
