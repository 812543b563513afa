import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { PersistentSelectors } from '@/core/persistence/PersistentSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { HostCharterBottomSheet } from '@/domain/bookings/components/charter/HostCharterBottomSheet';
import { BookingRulesSeenSelectors, BookingRulesSeenSlice } from '@/domain/bookings/store/BookingRulesSeenSlice';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import {
  UserShowBookingRulesSelectors,
  UserShowBookingRulesSlice,
} from '@/domain/members/store/UserShowBookingRulesSlice';
import { navigateToBookingList } from '@/navigation/destinations/bookings';
import {
  useGetDiscountModalIncentivePeriodQuery,
  useGetPendingBookingInvitesQuery,
} from '@/services/vacation/vacationApi';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { BottomSheetPendingBookingInviteNag, BottomSheetPendingBookingRequestNag } from './bookingReminders';
import { DiscountIncentiveModal } from './DiscountIncentiveModal';

type PopUp = 'discount' | 'requests' | 'invitations' | 'charter';

/** In seconds. */
const DISCOUNT_FRESH_SECONDS = 5;

/** Greets the member with the first pop-up that is due, and with no other for as long as the home lives. */
export function HomeBottomSheetsView() {
  const dispatch = useDispatch();
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity);
  useRefreshInFront(vanity);

  const discount = useGetDiscountModalIncentivePeriodQuery(undefined, {
    refetchOnMountOrArgChange: DISCOUNT_FRESH_SECONDS,
    selectFromResult: ({ data, isLoading }) => ({ data, isLoading }),
  });
  const isDiscountSeen = useTypedSelector((state) => PersistentSelectors.all(state).discountModal2024SummerViewed);
  const areBookingsPending = useTypedSelector((state) => BookingSelectors.statusType(state) === 'PENDING');
  const pendingBookings = useTypedSelector(BookingSelectors.pendingBookings);
  const invites = useGetPendingBookingInvitesQuery(undefined, {
    selectFromResult: ({ data, isLoading }) => ({ data, isLoading }),
  });
  // One that a link opened over the home may have been paid for since.
  const bookings = useTypedSelector(BookingSelectors.bookings);
  const openInvites = (invites.data ?? []).filter(
    ({ id }) => !bookings.some(({ uuid, status }) => uuid === id && status !== 'draft'),
  );
  const rules = useTypedSelector((state) => UserShowBookingRulesSelectors.newBookingRules(state, vanity));
  const acknowledgingVanities = useTypedSelector(BookingRulesSeenSelectors.userVanities);

  function findDuePopUp(): PopUp | undefined {
    if (areBookingsPending || invites.isLoading || discount.isLoading) return undefined;
    if (discount.data && !isDiscountSeen) return 'discount';
    if (pendingBookings.length) return 'requests';
    if (openInvites.length) return 'invitations';
    const isCharterAsked = rules?.statusType === 'success' && rules.shouldSeeNewBookingRulesModal;
    return vanity && isCharterAsked && !acknowledgingVanities.includes(vanity) ? 'charter' : undefined;
  }

  const [shownPopUp, setShownPopUp] = useState<PopUp>();
  useEffectOnce(() => {
    const duePopUp = findDuePopUp();
    setShownPopUp(duePopUp);
    return duePopUp;
  }, [areBookingsPending, rules?.statusType, invites.isLoading, discount.isLoading]);

  const close = () => setShownPopUp(undefined);

  function showRequests() {
    dispatch(navigateToBookingList());
    close();
  }

  function acknowledge() {
    if (vanity) {
      dispatch(BookingRulesSeenSlice.actions.registerUserVanity({ userVanity: vanity }));
      trackQvlEvent('vacation rentals - avora host charter approved');
    }
    close();
  }

  return (
    <>
      <BottomSheetPendingBookingRequestNag
        isVisible={shownPopUp === 'requests'}
        onClose={close}
        pendingBookings={pendingBookings}
        onAnswerButtonPressed={showRequests}
      />
      <BottomSheetPendingBookingInviteNag
        isVisible={shownPopUp === 'invitations'}
        onClose={close}
        pendingBookingInvites={openInvites}
      />
      {discount.data && (
        <DiscountIncentiveModal isVisible={shownPopUp === 'discount'} onClose={close} discountPeriod={discount.data} />
      )}
      <HostCharterBottomSheet
        isVisible={shownPopUp === 'charter'}
        onVisibilityChange={close}
        isRenewal
        closestRenewalDate={rules?.closestSubscriptionExpiringDate}
        onAcknowledge={acknowledge}
      />
    </>
  );
}

/** Asks what may have changed, at the opening and at each return to the application, unless the home is covered. */
function useRefreshInFront(vanity?: string) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const refresh = useEffectEvent(() => {
    if (!isInFront) return;
    dispatch(BookingSlice.actions.requestPendingRequests());
    dispatch(UserShowBookingRulesSlice.actions.bookingRulesRequest({ vanity }));
  });

  useEffect(() => {
    refresh();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && refresh());
    return () => subscription.remove();
  }, []);
}
