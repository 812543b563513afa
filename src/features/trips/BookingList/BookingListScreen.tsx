import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { oneOf } from '@/core/wireEnum';
import { BookingListStatusType } from '@/domain/bookings/model/booking/BookingStatus';
import { StripeAccountSelectors, StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToStripeAccountStatusScreen } from '@/navigation/destinations/bookings';
import { useNavigation } from '@/navigation/useNavigation';
import { IconSettingsOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { TouchableView } from '@/ui/touch/TouchableView';
import { ListScreen } from '../lists/ListScreen';
import { mostRelevantBookingTab } from '../lists/tabRules';
import { BookingListCarousel } from './BookingListCarousel';
import { selectIsEuroHost } from './hostSelectors';
import { t } from './texts';
import { useBookingList } from './useBookingList';

const toKnownTab = oneOf(BookingListStatusType, BookingListStatusType.SENT);
const routeOf = (tab: BookingListStatusType) => `BOOKING_LIST_${tab}` as const;
const showTab = (tab: BookingListStatusType) => NavigationActions.navigate({ routeName: routeOf(tab) });

/** The bookings of a host's rentals. The asked tab shows until they have loaded, then the most relevant one. */
export default function BookingListScreen() {
  const dispatch = useDispatch();
  const { initialStatus, origin } = useNavigation<'BOOKING_LIST'>().state.params ?? {};
  const { bookingsByStatus, isWhole, fetchingStatus, load } = useBookingList();
  const isInFront = useIsInFront();

  useTrackShown('vacation booking - my bookings', { booking_origin: origin });
  useEffect(load, [load]);
  // At each return too: what the account lacked may have been given on the site meanwhile.
  useEffect(() => {
    if (!isInFront) return;
    dispatch(StripeIbanAccountSlice.actions.getStripeIbanAccountRequest());
    // The settings button and the older prompt go by the account.
    dispatch(StripeAccountSlice.actions.getStripeAccountRequest());
  }, [dispatch, isInFront]);

  useEffect(() => {
    if (initialStatus) dispatch(showTab(toKnownTab(initialStatus)));
  }, [dispatch, initialStatus]);
  // Showing a tab closes whatever covers the list, so a late answer waits for the host's return.
  useEffectOnce(
    () => isInFront && fetchingStatus === 'RESOLVED' && dispatch(showTab(mostRelevantBookingTab(bookingsByStatus))),
  );

  return (
    <ListScreen
      title={t('title')}
      right={<PayoutSettingsButton />}
      tabs={Object.values(BookingListStatusType).map((tab) => ({
        route: routeOf(tab),
        label: t(`status.${tab}`),
        count: isWhole ? bookingsByStatus[tab].length : undefined,
      }))}
    >
      <BookingListCarousel />
    </ListScreen>
  );
}

function PayoutSettingsButton() {
  const dispatch = useDispatch();
  const isEuroHost = useTypedSelector(selectIsEuroHost);
  const account = useTypedSelector(StripeAccountSelectors.stripeAccount);
  if (!isEuroHost || account?.status !== 'enabled') return null;
  return (
    <TouchableView
      aria-label={t('payoutSettings')}
      onPress={() => dispatch(navigateToStripeAccountStatusScreen())}
      style={styles.button}
    >
      <IconSettingsOutline size={20} color={COLORS.BLACK} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({ button: { padding: METRICS.SPACING_12 } });
