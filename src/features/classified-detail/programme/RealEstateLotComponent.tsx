import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { RealEstateLot } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { dialogs } from '@/platform/dialogs/dialogs';
import { IconArrowBottom } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { HorizontalSplitter } from '@/ui/layout/HorizontalSplitter';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { orderListingByType, type LotTypeGroup } from './orderListingByType';
import { lotsT as t } from './texts';

const ROW_HEIGHT = scale(80);

interface Props {
  listing: readonly RealEstateLot[];
  onPlanButtonPressed(lot: RealEstateLot): void;
}

/** The lots by type. One group at most is unfolded. */
export function RealEstateLotComponent({ listing, onPlanButtonPressed }: Props) {
  const groups = useMemo(() => [...orderListingByType(listing)], [listing]);
  const [openType, setOpenType] = useState<string>();

  return (
    <View style={styles.groups}>
      {groups.map(([type, group]) => (
        <Group
          key={type}
          {...group}
          type={type}
          isOpen={type === openType}
          onToggle={() => setOpenType(type === openType ? undefined : type)}
          onPlanButtonPressed={onPlanButtonPressed}
        />
      ))}
    </View>
  );
}

interface GroupProps extends LotTypeGroup, Pick<Props, 'onPlanButtonPressed'> {
  type: string;
  isOpen: boolean;
  onToggle(): void;
}

function Group({ type, items, minPrice, minPriceCurrency, isOpen, onToggle, onPlanButtonPressed }: GroupProps) {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const writePrice = (amount: number, currency: string) =>
    formatIntlPriceOr(`${amount}`)(amount, locale, currency || 'EUR');

  const fullHeight = items.length * (ROW_HEIGHT + 1);
  const duration = METRICS.ANIMATE_MEDIUM;
  const openness = useDerivedValue(() => withTiming(isOpen ? 1 : 0, { duration }));
  const foldStyle = useAnimatedStyle(() => ({ height: openness.get() * fullHeight }));
  const arrowStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${openness.get() * 180}deg` }] }));

  return (
    <View style={styles.card}>
      <RipplePressable
        aria-expanded={isOpen}
        activeOpacity={0.6}
        onPress={onToggle}
        style={[styles.row, styles.header]}
      >
        <Text size={14} style={styles.text}>
          <Text size={14} fontWeight={600} style={styles.type}>
            {t('group_title', { type })}
          </Text>
          {minPrice !== undefined && ` - ${t('group_min_price', { minPrice: writePrice(minPrice, minPriceCurrency) })}`}
        </Text>
        <Animated.View style={arrowStyle}>
          <IconArrowBottom size={16} color={COLORS.BLACK} />
        </Animated.View>
      </RipplePressable>
      <Animated.View {...(!isOpen && dialogs.unreachableProps)} style={[styles.lots, foldStyle]}>
        {items.map((lot, index) => {
          const price = parseInt(lot.price, 10);
          return (
            <View key={index}>
              {index > 0 && <HorizontalSplitter style={styles.splitter} />}
              <View style={[styles.row, styles.lot]}>
                <Text size={14} style={styles.text}>
                  {t('lot_title', { surface: `${lot.squareMeter}` })}
                  {!Number.isNaN(price) && ` - ${writePrice(price, lot.currency)}`}
                </Text>
                <Button size="medium" text={t('get_plan_short_label')} onPress={() => onPlanButtonPressed(lot)} />
              </View>
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: METRICS.SPACING_12 },
  card: { overflow: 'hidden', borderWidth: 1, borderColor: COLORS.GREY_2, borderRadius: METRICS.GRID_8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  header: { minHeight: METRICS.GRID_56, padding: METRICS.SPACING_16, outlineOffset: -2 },
  text: { flex: 1, lineHeight: 20, color: COLORS.BLACK },
  type: { color: COLORS.BLACK },
  lots: { overflow: 'hidden', paddingHorizontal: METRICS.SPACING_16, backgroundColor: COLORS.GREY_4 },
  lot: { height: ROW_HEIGHT },
  splitter: { marginVertical: 0 },
});
