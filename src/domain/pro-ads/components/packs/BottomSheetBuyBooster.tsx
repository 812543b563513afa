/*
 * Lets the user choose a pack of boosters and sends them to its payment page. The outer component
 * lives as long as its host and holds the tracking and the order, because the payment callback may
 * come long after the sheet has closed. The inner one reads the packs from the store and holds the
 * selection, which goes away with it. An order closes the sheet, opens the payment page and tracks
 * the start; a payment then comes back through a callback made for that order.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { centsIfAny, formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { navigateToBoosterPackPaymentWebview } from '@/navigation/destinations/payments';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { useTrackProDashboard } from '../../hooks/useTrackProDashboard';
import {
  type BoosterPackId,
  getTaxFreePrice,
  type PackWithDetails,
  POPULAR_PACK_ID,
  withDetails,
} from '../../model/BoosterPack';
import { ProBoosterPacksSelectors, ProBoosterPacksSlice } from '../../store/ProBoosterPacksSlice';
import { InlineFailure } from '../InlineFailure';
import { SheetHeading } from '../SheetHeading';
import { BoostersPacks, BoostersPacksSkeleton } from './BoostersPacks';
import { t } from './texts';

interface Props {
  isVisible: boolean;
  onClose(): void;
  profileId: string;
  /** Where the purchase began. All but the dashboard are on the way to a boost. */
  source: 'dashboard' | 'booster_usage' | 'ad_statistic_modal';
  /** Once the pack is paid for, possibly more than once. */
  onSuccess(): void;
}

/** The choice of a pack, which leads to the payment page. Its host asks for the packs, and stays mounted meanwhile. */
export function BottomSheetBuyBooster({ isVisible, onClose, profileId, source, onSuccess }: Props) {
  const dispatch = useDispatch();
  const data = { source };
  // The effect below can call the current tracker without depending on it, so a new render doesn't
  // track the opening again.
  const trackSelection = useEffectEvent(useTrackProDashboard('pro - booster options package selection', { data }));
  const trackStart = useTrackProDashboard('pro - booster options paiement started', { data });
  const trackPaid = useTrackProDashboard('pro - boosters options payment success', { data });

  // Tracks each opening once. It also runs on closing, where the test stops it.
  useEffect(() => {
    if (isVisible) trackSelection();
  }, [isVisible]);

  // `isPaid` belongs to this one order, so a second order is tracked anew. If the payment page
  // calls back twice, `trackPaid` runs once and `onSuccess` twice.
  function orderPack({ id, amount }: PackWithDetails) {
    let isPaid = false;
    function onPaid() {
      if (!isPaid) trackPaid({ package: amount });
      isPaid = true;
      onSuccess();
    }
    const isBoostFunnel = source !== 'dashboard';
    onClose();
    dispatch(navigateToBoosterPackPaymentWebview({ isBoostFunnel, profileId, selectedPackId: id, onSuccess: onPaid }));
    trackStart({ package: amount });
  }

  // Once hidden, the modal has no `onClose`, so a close that it reports late doesn't reach the
  // host a second time.
  return (
    <BottomSheetModal isVisible={isVisible} onClose={isVisible ? onClose : undefined} aria-label={t('title')}>
      <BoosterPacksSheet onBuy={orderPack} onCancel={onClose} />
    </BottomSheetModal>
  );
}

/** Mounted at each opening, which thus starts on the popular pack. */
function BoosterPacksSheet({ onBuy, onCancel }: { onBuy(pack: PackWithDetails): void; onCancel(): void }) {
  const dispatch = useDispatch();
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const status = useTypedSelector(ProBoosterPacksSelectors.status);
  const packs = withDetails(useTypedSelector(ProBoosterPacksSelectors.boosterPacks));
  const [selectedPackId, select] = useState<BoosterPackId>(POPULAR_PACK_ID);
  // Undefined until the packs are there, or if the list lacks the chosen id. The order button is
  // then left out, as there is nothing to order.
  const selected = packs.find(({ id }) => id === selectedPackId);

  // Cents are decided from the tax-free price, the one on the button: a round price with tax may
  // not be round without it.
  function orderText({ amount, price }: PackWithDetails) {
    const taxFree = getTaxFreePrice(price.amount, price.taxRate);
    return t('order', { amount, price: formatIntlPrice(taxFree, locale, price.currency, centsIfAny(taxFree)) ?? '' });
  }

  // Packs come before the status, so those already in the store stay on show during a new request
  // or after a failed one. With no packs, PENDING gives the skeleton and any other status gives
  // the retry line, an empty answer included.
  return (
    <>
      <View style={styles.heading}>
        <SheetHeading above={<Tag tagTheme={TAG_THEMES.NEW} />} title={t('title')} text={t('subtitle')} />
      </View>
      {packs.length > 0 ? (
        <BoostersPacks packsWithDetails={packs} selectedPackId={selectedPackId} onPress={select} locale={locale} />
      ) : status === 'PENDING' ? (
        <BoostersPacksSkeleton />
      ) : (
        <InlineFailure
          onRetry={() => dispatch(ProBoosterPacksSlice.actions.getProBoosterPacksRequest())}
          style={styles.failure}
        />
      )}
      <View style={styles.buttons}>
        {selected && <FullWidthButton text={orderText(selected)} onPress={() => onBuy(selected)} />}
        <FullWidthButton type="tertiary" text={t('cancel')} onPress={() => onCancel()} />
      </View>
    </>
  );
}

const { SPACING_12, SPACING_24, SPACING_40 } = METRICS;

const styles = StyleSheet.create({
  heading: { padding: SPACING_24, paddingBottom: 0 },
  failure: { justifyContent: 'center', marginVertical: SPACING_40, marginHorizontal: SPACING_24 },
  buttons: { gap: SPACING_12, padding: SPACING_24, paddingTop: 0 },
});
