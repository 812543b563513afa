/*
 * Presents the conditions of three kinds of property ad: the subscription for a holiday rental,
 * the pack for priority tenants and the cost of a guest room. The cards only inform: they have no
 * buttons and dispatch nothing, and `EligibilityCards` decides which of them is shown. Only the
 * holiday rental card reads the store, for the locale in which its price is written.
 */
import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { CURRENCIES_ENUM } from '@/i18n/money/currencies';
import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { IconMibbleHouse, TenantPackDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { BulletList } from '@/ui/row/BulletList';
import { guestRoomT, tenantPackT, vacationT } from './texts';

/**
 * In whole euros and fixed here, not fetched: a new price needs a change in this constant.
 */
const SUBSCRIPTION_EUROS = 119;
/**
 * With both bounds at 0, the price is written as 119 and not 119.00. An amount with cents would be
 * rounded, so these options suit whole euros only.
 */
const NO_DECIMALS = { minimumFractionDigits: 0, maximumFractionDigits: 0 };

/** What a holiday rental's subscription costs and brings. */
export function RealEstateVacationInfoCard() {
  const t = vacationT;
  // Undefined when there is no current user, so the formatter has to cope without a locale.
  const locale = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.locale);
  // `key` identifies a row in the list and isn't shown. The third point alone has a tooltip.
  const points = [
    { key: '1', text: t('bulletPoints.bulletOne') },
    { key: '2', text: t('bulletPoints.bulletTwo') },
    { key: '3', text: t('bulletPoints.bulletThree'), tooltipText: t('bulletPoints.tooltipThree') },
  ];

  // The heading is cut after two lines, which at a line height of 28 means 56 at most. The amount
  // and the tax note differ in size, 32 against 16, and are aligned on their baseline so that they
  // read as one line.
  return (
    <View style={styles.offer}>
      <IconMibbleHouse size={64} />
      <Text role="heading" size={22} fontWeight={700} numberOfLines={2} style={styles.title}>
        {t('title')}
      </Text>
      <Text size={14} style={styles.text}>
        {t('tagLine')}
      </Text>
      <View>
        <View style={styles.price}>
          <Text size={32} fontWeight={700} style={styles.amount}>
            {formatIntlPriceOr('')(SUBSCRIPTION_EUROS, locale, CURRENCIES_ENUM.EUR, NO_DECIMALS)}
          </Text>
          <Text size={16} fontWeight={700} style={styles.text}>
            {t('price.taxes')}
          </Text>
        </View>
        <Text fontWeight={700} style={styles.text}>
          {t('price.after')}
        </Text>
      </View>
      <BulletList items={points} iconColor={COLORS.BLACK} style={styles.points} />
    </View>
  );
}

/**
 * Explains the pack without selling it: the purchase button is in the screen's footer, which swaps
 * the start button for it under the same `needsTenantPack` condition. The two therefore appear and
 * disappear together.
 */
export function TenantPackInfoCard() {
  return (
    <View style={styles.pack}>
      <View style={styles.banner}>
        <TenantPackDrawing width="100%" height="100%" />
      </View>
      <Text role="heading" size={28} fontWeight={700} style={styles.packTitle}>
        {tenantPackT('title')}
      </Text>
      <Text size={16} style={styles.text}>
        {tenantPackT('description')}
      </Text>
    </View>
  );
}

/** What the host of a guest room pays. */
export function RealEstatePackInformation() {
  // Purely informative: the start button remains available below, as the guest room row of the
  // screen's tests expects.
  return (
    <View style={styles.guestRoom}>
      <Text role="heading" size="h6" fontWeight={600} style={styles.text}>
        {guestRoomT('title')}
      </Text>
      <Text style={styles.text}>{guestRoomT('description')}</Text>
    </View>
  );
}

const { SPACING_8, SPACING_16, SPACING_20, SPACING_24 } = METRICS;

/**
 * `banner` gets its height from its width, since the drawing fills 100% of both and has no size of
 * its own here: a width of 336 gives 336 / 1.68 = 200.
 */
const styles = StyleSheet.create({
  offer: {
    gap: SPACING_8,
    padding: SPACING_20,
    paddingBottom: SPACING_8,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS.soft,
  },
  title: { lineHeight: 28, color: COLORS.BLACK },
  text: { lineHeight: 24, color: COLORS.BLACK },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: SPACING_8 },
  amount: { lineHeight: 40, color: COLORS.BLACK },
  points: { marginTop: SPACING_8 },
  pack: { gap: SPACING_16, padding: SPACING_20, borderRadius: 5, backgroundColor: COLORS.GREY_1 },
  banner: { width: '100%', aspectRatio: 1.68 },
  packTitle: { lineHeight: 34, color: COLORS.BLACK },
  guestRoom: { gap: SPACING_24, padding: SPACING_20, borderRadius: 8, backgroundColor: COLORS.BRAND_LIGHTER },
});
