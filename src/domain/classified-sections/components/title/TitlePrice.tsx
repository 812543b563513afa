/*
 * Turns an ad's price into a line of text with the marks its category and type call for, and
 * decides whether a price alert is offered beside it. The amount is the price plus any charges.
 * Without a price to show, the button goes too, as both share one early return. The button reads
 * its alerts from the store by the ad's slug and leads to a sheet through the detail context.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, JobArray, VacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { ClassifiedPriceAlertSelectors } from '@/domain/classified/store/details/ClassifiedPriceAlertSlice';
import { centsIfAny, formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { IconChecked, IconMegaphone } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Button } from '@/ui/button/Button';
import { useClassifiedContext } from '../ClassifiedContext';
import { useClassifiedDetailContext } from '../ClassifiedDetailContext';
import { classifiedDetailT as t } from '../texts';
import { useTitledAd } from './useTitledAd';

const { GIFTS_TYPE, OFFERS_TYPE, RESEARCHES_TYPE } = ClassifiedsTypes;

/** Their prices depend on the dates, or on the lot. */
const WITHOUT_ONE_PRICE = [CategoryEnum.VACATIONS_RENTALS, CategoryEnum.REALESTATE_BUY_NEW];
/**
 * These ads can still show a price: an internship at 850 reads "850 €", with no button beside it.
 */
const WITHOUT_ALERTS = [...VacationArray, ...JobArray];

/** The price in the form of its category, and beside it the way to a price alert. */
export function TitlePrice() {
  const { price, rentalCharge, currency, category, type } = useTitledAd();
  // The alerts are looked up by the slug of the current record, so the button has to wait for it
  // even when the card already gives a price.
  const isRecordKnown = !!useClassifiedContext().newClassified;
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  // Cuts the cents off, so "1200.50" counts as 1200. An empty or missing price parses to NaN,
  // which || turns into 0; NaN itself would pass the check below, as NaN <= 0 is false.
  const amount = parseInt(price?.price ?? '', 10) || 0;
  // The price is tested before the charges are added, so charges alone never show as a price.
  if (amount <= 0 || isCategoryIn(WITHOUT_ONE_PRICE, category) || type === GIFTS_TYPE) return null;

  const isGuestRoom = category === CategoryEnum.VACATIONS_GUEST_ROOM;
  // Other categories leave false here and get no suffix, though their charges, if any, are still
  // added to the figure.
  const suffix = isGuestRoom
    ? t('titleSection.pricePerNight')
    : category === CategoryEnum.REALESTATE_RENT && t('titleSection.pricePerMonth');

  // The pieces of the price form one accessible group, read out together; the button stays outside
  // it to remain a control of its own. Missing charges count as 0, and the cents are judged on the
  // sum, the number that is printed.
  return (
    <View style={styles.row}>
      <View accessible style={!!suffix && styles.yielding}>
        {isGuestRoom && (
          <Text size={14} style={styles.text}>
            {t('titleSection.priceStartingAt')}
          </Text>
        )}
        <View style={styles.figure}>
          {type === RESEARCHES_TYPE && (
            <Text size={18} style={styles.text}>
              ~
            </Text>
          )}
          <Text size={28} fontWeight={600} style={styles.text}>
            {formatIntlPriceOr('')(
              amount + (rentalCharge ?? 0),
              locale,
              // The other one is the last answer's, which an owner who writes the ad may have changed.
              price?.currency || currency,
              centsIfAny(amount + (rentalCharge ?? 0)),
            )}
          </Text>
          {!!suffix && (
            <Text size={12} style={styles.text}>
              {suffix}
            </Text>
          )}
        </View>
      </View>
      {isRecordKnown && type === OFFERS_TYPE && !isCategoryIn(WITHOUT_ALERTS, category) && <PriceAlertButton />}
    </View>
  );
}

/** The owner has it only when there are alerts to read. */
function PriceAlertButton() {
  const { newClassified: ad, isMyClassified } = useClassifiedContext();
  const { modalManager, onHandleTenantPackAction } = useClassifiedDetailContext();
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  // A list that hasn't come and an empty one both count as no alerts.
  const hasAlerts = useTypedSelector((state) => !!ClassifiedPriceAlertSelectors.priceAlerts(state, ad?.slug)?.length);
  const isFetching = useTypedSelector((state) => ClassifiedPriceAlertSelectors.isFetching(state, ad?.slug));
  // While the list is still loading, the owner sees no button either, whereas others see a busy
  // one.
  if (isMyClassified && !hasAlerts) return null;

  // A pending member goes straight to their own sheet. For anyone else the handler receives the
  // function and its argument, and decides on the call. As open is passed detached from
  // modalManager, it must not rely on this.
  function press() {
    if (isPendingMember) modalManager?.open('pendingMember');
    else onHandleTenantPackAction?.(modalManager?.open, 'priceAlert');
  }

  // Any fetch blocks the press, but the loading state shows only when no alerts are known yet; a
  // refresh keeps the check mark in view. The megaphone stands before the text, the check mark
  // after it, and never both.
  return (
    <Button
      type="tertiary"
      size="small"
      text={t('titleSection.priceAlert')}
      label={TOUCH.ALERT_BUTTON}
      icon={!hasAlerts && <IconMegaphone size={16} color={COLORS.BRAND} />}
      iconRight={hasAlerts && <IconChecked size={16} color={COLORS.BRAND} />}
      isLoading={isFetching && !hasAlerts}
      isDisabled={isFetching}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  // Short of room, a suffix goes under its figure; a figure of millions sends the button to the next line.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: METRICS.SPACING_8,
  },
  yielding: { flex: 1 },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: METRICS.SPACING_4 },
  text: { color: COLORS.BLACK },
});
