import { StyleSheet, View } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { formatDate } from '@/i18n/dates/formatDate';
import { formatFromNow } from '@/i18n/dates/relativeTime';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { removeCredentialsFromUrl } from '@/links/addresses/removeCredentialsFromUrl';
import { openOrTell } from '@/links/outside/openOrTell';
import { convertApiPrices } from '@/services/answers/convertApiPrices';
import { IconDownloadRounded } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import type { Invoice } from '../model/Invoice';
import { paymentT as t } from './texts';

const PRODUCTS = [
  ['professional-profile__realestate', 'realEstatePlan'],
  ['classified-pro-pack', 'unitAd'],
  ['booking-fees', 'bookingFees'],
  ['donation', 'donation'],
  ['guest-rooms-ad', 'guestRoomAd'],
  ['options', 'options'],
  ['rental-ad', 'rentalAd'],
  ['pp-subscription', 'ppSubscription'],
  ['professional-profile__booster-options', 'proBooster'],
] as const;

/** Side by side, larger letters would break words and dates. */
const WHOLE_SCALE = 1.2;

export function PaymentHistoryItem({
  invoice: { type, product: productId, paidAt, prices, url },
}: {
  invoice: Invoice;
}) {
  const product = PRODUCTS.find(([id]) => id === productId)?.[1];
  const date = formatDate(paidAt, 'dd/MM/yyyy');
  const amount = prices?.find((price) => price.type === 'vat')?.amount;
  const paidAmount = amount === undefined ? '' : `${convertApiPrices(amount) || '0,00'} €`;

  return (
    <View style={styles.item}>
      {!!date && (
        <Text size="small" style={styles.detail}>
          {capitalizeSentence(formatFromNow(paidAt))}
        </Text>
      )}
      <View style={styles.row}>
        <View style={styles.what}>
          {product && (
            <Text fontWeight={600} maxFontSizeMultiplier={WHOLE_SCALE} style={styles.main}>
              {t(product)}
            </Text>
          )}
          {!!date && (
            <Text size="small" maxFontSizeMultiplier={WHOLE_SCALE} style={styles.detail}>
              {t(type === 'creditNote' ? 'creditNote' : 'billDate', { date })}
            </Text>
          )}
        </View>
        <Text fontWeight={600} maxFontSizeMultiplier={WHOLE_SCALE} style={styles.main}>
          {paidAmount}
        </Text>
        <TouchableOpacity
          aria-label={t('download', { date })}
          hitSlop={METRICS.SPACING_8}
          onPress={() => openOrTell(removeCredentialsFromUrl(buildQvlURL(url)))}
        >
          <IconDownloadRounded />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: METRICS.SPACING_4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  what: { flex: 1 },
  main: { lineHeight: 24, color: COLORS.BLACK },
  detail: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
});
