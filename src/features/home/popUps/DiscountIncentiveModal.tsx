import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PersistentSlice } from '@/core/persistence/PersistentSlice';
import type { DiscountPeriod } from '@/domain/bookings/model/rental/RlxClassified';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { IconMibbleHeartTag } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { RichText } from '@/ui/text/RichText';
import type { TagProps } from '@/ui/text/tags';
import { discountT as t } from './texts';

/** In percent. */
const DISCOUNTS = [10, 20, 30, 40];
const SUGGESTED_DISCOUNT = 20;

/** The line breaks of the texts suit a usual phone: on the smallest they would leave single words on a line. */
const fitToPhone = (text: string) => (IS_NARROW ? text.replaceAll(/\s*\n\s*/g, ' ') : text);

const MARKUP_OPTIONS = { parser: { strong: (props: TagProps) => <Text {...props} fontWeight={700} /> } };

interface Props {
  isVisible: boolean;
  onClose(): void;
  discountPeriod: DiscountPeriod;
}

/** Suggests to a host a discount on the summer's free nights. However it closes, it never comes back. */
export function DiscountIncentiveModal({ isVisible, onClose, discountPeriod }: Props) {
  const { classifiedId, title, nbNightsAvailable, from, to } = discountPeriod;
  const dispatch = useDispatch();
  const [discountAmount, setDiscountAmount] = useState(SUGGESTED_DISCOUNT);

  function onHandleClose() {
    dispatch(PersistentSlice.actions.persistProperties({ discountModal2024SummerViewed: true }));
    onClose();
  }

  function confirm() {
    onHandleClose();
    const selectedPeriod = { start: from, end: to };
    dispatch(
      navigateToEditClassifiedCalendarWebview({
        classifiedId,
        selectedPeriod,
        selectionMode: 'edition',
        discountAmount,
      }),
    );
  }

  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={onHandleClose}
      picture={<IconMibbleHeartTag size={80} />}
      title={fitToPhone(t('title'))}
      titleSize="h4"
      buttons={[
        { text: t('cta.confirm'), onPress: confirm },
        { text: t('cta.cancel'), type: 'secondary', onPress: onHandleClose },
      ]}
    >
      <View style={styles.body}>
        <RichText options={MARKUP_OPTIONS} style={styles.text}>
          {fitToPhone(t('incentive', { classifiedTitle: title }))}
        </RichText>
        <Text style={[styles.text, styles.highlight]}>{fitToPhone(t('highlight', { count: nbNightsAvailable }))}</Text>
        <Text size="h6" fontWeight={600} style={styles.text}>
          {t('discountLabel')}
        </Text>
        <View role="radiogroup" aria-label={t('discountLabel')} style={styles.choices}>
          {DISCOUNTS.map((value) => (
            <DiscountChip
              key={value}
              text={t('chipsLabel', { value })}
              isSelected={value === discountAmount}
              onPress={() => setDiscountAmount(value)}
            />
          ))}
        </View>
      </View>
    </NoticeSheet>
  );
}

function DiscountChip({ text, isSelected, onPress }: { text: string; isSelected: boolean; onPress(): void }) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.chosen]}
    >
      <Text size="small" fontWeight={700} style={{ color: isSelected ? COLORS.BRAND : COLORS.BLACK }}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_12, marginBottom: METRICS.SPACING_8 },
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  highlight: { color: COLORS.INFO },
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: METRICS.SPACING_8 },
  chip: {
    justifyContent: 'center',
    minHeight: METRICS.GRID_40,
    paddingHorizontal: METRICS.SPACING_16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: COLORS.GREY_2,
  },
  // The thicker border takes its point from the padding, so that the row stands still.
  chosen: { paddingHorizontal: METRICS.SPACING_16 - 1, borderWidth: 2, borderColor: COLORS.BRAND },
});
