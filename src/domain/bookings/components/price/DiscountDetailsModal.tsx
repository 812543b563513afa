/*
 * Shows a sheet that lists the nights with a special offer and adds them up. discountedNightsOf
 * turns the amount details into nights and a total, and each night becomes a PriceRow with its
 * former and its new price, above its percentage. The sheet keeps no state: the Discount row that
 * opens it holds the visibility and lends its amount format.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/i18n/dates/formatDate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import type { BookingAmountDetails } from '../../model/booking/BookingPriceDetails';
import { discountedNightsOf } from '../../model/price/priceRules';
import { PriceRow } from './PriceRow';
import { discountT } from './texts';
import type { AmountFormat } from './useAmountFormat';

interface Nights {
  amountDetails: readonly BookingAmountDetails[];
  /** That of the rows which the sheet explains. */
  format: AmountFormat;
}

/** A stay's special offers, night by night. */
export function DiscountDetailsModal({
  isVisible,
  onClose,
  ...nights
}: Nights & { isVisible: boolean; onClose(): void }) {
  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} title={discountT('title')}>
      <DiscountLines {...nights} />
    </BottomSheetModal>
  );
}

function DiscountLines({ amountDetails, format }: Nights) {
  // Nights and total come from one call on the same details, whereas the discount in the section
  // is read from the price summary's own field.
  const { nights, total } = discountedNightsOf(amountDetails);
  // Each night is one accessible element, so a screen reader reads its date, prices and percentage
  // together.
  return (
    <View style={styles.lines}>
      {nights.map(({ day, price, priceStrikethrough, percentage }, index) => (
        <View key={index} accessible>
          <PriceRow
            title={formatDate(day, 'dd/MM/yyyy')}
            formerAmount={format(priceStrikethrough)}
            amount={format(price)}
            isOffer
          />
          <Text size="small" style={styles.rate}>
            {discountT('discountLabel', { percentage })}
          </Text>
        </View>
      ))}
      <View style={styles.total}>
        <PriceRow look="sum" title={discountT('totalLabel')} amount={format(total)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: METRICS.SPACING_12, padding: METRICS.SPACING_24, paddingTop: METRICS.SPACING_8 },
  rate: { lineHeight: 20, textAlign: 'right', color: COLORS.INFO },
  total: {
    marginTop: METRICS.SPACING_4,
    paddingTop: METRICS.SPACING_16,
    borderTopWidth: 1,
    borderColor: COLORS.GREY_2,
  },
});
