import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingContext } from '@/domain/bookings/components/BookingContext';
import { toBookingStatusResponse } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingDetailSelectors, BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { ClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import type { OpenedBooking } from '@/navigation/destinations/bookings';
import { useNavigation } from '@/navigation/useNavigation';
import { failureText } from '@/services/answers/failureText';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { usePayoutKnown } from '../payout/usePayoutKnown';
import { BookingPage } from './BookingPage';

const { getBookingRequest, clearStatus } = BookingDetailSlice.actions;

/** One booking, for its host or its guest. */
export default function BookingDetailScreen() {
  const dispatch = useDispatch();
  const { initialBooking, origin } = useNavigation<'BOOKING_DETAIL'>().state.params ?? {};
  useWhileFocus(
    () => {},
    () => dispatch(clearStatus()),
  );
  // Another booking may reach the open screen, and must find nothing of this one.
  return <BookingDetail key={initialBooking?.uuid} openedBooking={initialBooking} origin={origin} />;
}

function BookingDetail({ openedBooking, origin }: { openedBooking?: OpenedBooking; origin?: string }) {
  const { booking, status, load } = useLoadedBooking(openedBooking);
  const error = useTypedSelector(BookingDetailSelectors.error);
  const memberUuid = useTypedSelector(CurrentUserSelectors.userUuid);
  const isMyClassified = !!memberUuid && memberUuid === (openedBooking?.landlord?.uuid || booking?.landlord?.uuid);
  const ad = booking?.classified;

  // A link doesn't say who the host is: that may be known only once the booking has come.
  const payout = usePayoutKnown(isMyClassified);

  useTrackShown(
    isMyClassified ? 'vacation booking - my bookings - details' : 'vacation booking - my trips - details',
    ad && {
      ad_id: ad.uuid,
      ad_slug: ad.slug,
      booking_status: toBookingStatusResponse(booking.status),
      booking_origin: origin,
      booking_id: booking.uuid,
    },
  );

  const bookingValue = useMemo(() => ({ booking, priceDetails: booking?.paymentSummary }), [booking]);
  const adValue = useMemo(() => ({ newClassified: ad, isMyClassified }), [ad, isMyClassified]);

  return (
    <Loaded value={booking} status={status} missing={<LoadFailure text={failureText(error, 'title')} onRetry={load} />}>
      {() => (
        <BookingContext value={bookingValue}>
          <ClassifiedContext value={adValue}>
            <BookingPage payout={payout} />
          </ClassifiedContext>
        </BookingContext>
      )}
    </Loaded>
  );
}

function useLoadedBooking(openedBooking?: OpenedBooking) {
  const dispatch = useDispatch();
  const storedBooking = useTypedSelector(BookingDetailSelectors.booking);
  const load = useCallback(() => {
    if (openedBooking?.uuid) dispatch(getBookingRequest({ booking: openedBooking }));
  }, [dispatch, openedBooking]);
  useEffect(load, [load]);

  const booking = openedBooking?.uuid && storedBooking?.uuid === openedBooking.uuid ? storedBooking : undefined;

  // The store has room for one booking, and a screen above this one may have put another there.
  const openedUuid = useTypedSelector(BookingDetailSelectors.openedUuid);
  const isOwnRequest = openedUuid === openedBooking?.uuid;
  const isReplaced = !!openedBooking?.uuid && !!openedUuid && !isOwnRequest && !booking;

  // The slice forgets its status when the screen is covered: a failure must still be there on the return.
  const loadStatus = useTypedSelector(BookingDetailSelectors.bookingStatus);
  const [endStatus, setEndStatus] = useState<StatusType | undefined>(openedBooking?.uuid ? undefined : 'REJECTED');
  useOutcome(isOwnRequest ? loadStatus : 'IDLE', {
    resolved: () => setEndStatus('RESOLVED'),
    rejected: () => setEndStatus('REJECTED'),
  });

  // The other party may also have answered while the member was elsewhere.
  const isInFront = useIsInFront();
  useUpdate(() => {
    if (!isInFront || !(booking || isReplaced)) return;
    setEndStatus(undefined);
    load();
  }, [isInFront, isReplaced]);

  return { booking, status: isReplaced || loadStatus === 'PENDING' ? 'PENDING' : endStatus, load } as const;
}
