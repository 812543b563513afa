import { use, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingContext } from '@/domain/bookings/components/BookingContext';
import { BottomSheetDeposit } from '@/domain/bookings/components/conditions/BottomSheetDeposit';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingCreationSelectors, BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { BottomSheetFees } from '@/domain/classified-sections/components/notices/BottomSheetFees';
import { formatLongDate } from '@/i18n/dates/formatDate';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { navigateToBookingDetail } from '@/navigation/destinations/bookings';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToSearchClassifiedsAction } from '@/navigation/destinations/search';
import { useNavigation } from '@/navigation/useNavigation';
import { IconWarningOutline } from '@/theme/icons/icons';
import { DocumentNotFound } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useNow } from '@/ui/hooks/useNow';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { Notice } from '@/ui/sheet/Notice';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useSheets } from '@/ui/sheet/useSheets';
import { BookingFlowContext, STEP } from './BookingCreationFlow';
import { bookingTracking } from './bookingTracking';
import { Step1Screen } from './Step1Screen';
import { Step2Screen } from './Step2Screen';
import { Step3Screen } from './Step3Screen';
import { areDatesTaken, clearPeriodsAction } from './takenDates';
import { notAvailableT, t } from './texts';

const { getBookingRequest } = BookingCreationSlice.actions;

/**
 * Closing the flow clears the booking: the step keeps it while it slides away. From what covers a payment, the guest may
 * ask for another stay: neither that page nor its confirmation may turn into that one's.
 */
function useShownBooking(step: number) {
  const storedBooking = useTypedSelector(BookingCreationSelectors.booking);
  const status = useTypedSelector(BookingCreationSelectors.statusType);
  const [lastBooking, setLastBooking] = useState(storedBooking);
  if (step !== STEP.information && lastBooking) return { booking: lastBooking, status };
  if (status !== StatusType.IDLE && storedBooking !== lastBooking) setLastBooking(storedBooking);
  return { booking: storedBooking ?? lastBooking, status };
}

/** One step of the request, by the route's `step`. */
export default function StepScreen() {
  const dispatch = useDispatch();
  const { setCurrentStep, onClose } = use(BookingFlowContext);
  const { step = STEP.information, origin, bookingUuid } = useNavigation<'BOOKING_CREATION_FLOW'>().state.params ?? {};
  const { booking, status } = useShownBooking(step);
  const isNotFound = useTypedSelector(BookingCreationSelectors.notFoundError);
  const context = useMemo(() => ({ booking }), [booking]);

  const now = useNow();

  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) setCurrentStep(step);
  }, [isInFront, step, setCurrentStep]);

  // Here and not in the flow, which never hears of a link that comes while it is open.
  // In a layout effect, so that the first frame never shows the booking of an earlier request.
  useLayoutEffect(() => {
    if (bookingUuid) dispatch(getBookingRequest({ bookingUuid }));
  }, [dispatch, bookingUuid]);

  // A link or an old card may lead to a stay that was requested since: from here the guest would pay for another.
  const isRequested = step === STEP.information && !!booking && !BookingStatusHelper.isDraft(booking.status);
  const hasAskedAgain = useRef(false);
  useEffect(() => {
    // What an earlier flow had left has just been cleared above.
    const isHeld = BookingCreationSelectors.booking(storeAccess.getState()) === booking;
    if (!isRequested || !isInFront || !isHeld) return;
    // A link's answer may come after the guest went back from it, to the draft below.
    if (bookingUuid && bookingUuid !== booking.uuid && !hasAskedAgain.current) {
      hasAskedAgain.current = true;
      dispatch(getBookingRequest({ bookingUuid }));
      return;
    }
    onClose();
    dispatch(navigateToBookingDetail(booking));
  }, [isRequested, isInFront, booking, bookingUuid, onClose, dispatch]);

  // Only a draft that the step opens with counts: not one that it loads, nor that one's new dates.
  const [isNew] = useState(!bookingUuid);
  const trackingProperties = step === STEP.information && isNew && booking ? bookingTracking(booking) : undefined;
  useTrackShown(
    'vacation booking - booking information viewed',
    trackingProperties && { ...trackingProperties, origin },
  );

  if (!booking || isRequested) {
    const notLoadedView =
      bookingUuid && !isNotFound ? (
        <LoadFailure onRetry={() => dispatch(getBookingRequest({ bookingUuid }))} />
      ) : (
        <NotFound onBack={onClose} />
      );
    return (
      <ScreenFrame>
        <Loaded value={booking} status={status} missing={notLoadedView}>
          {() => null}
        </Loaded>
      </ScreenFrame>
    );
  }
  if (step === STEP.information && BookingStatusHelper.isExpiredInvitation(booking, now)) {
    return (
      <ScreenFrame>
        <ExpiredInvitation booking={booking} onClose={onClose} />
      </ScreenFrame>
    );
  }
  return (
    <BookingContext value={context}>
      {/* A link may lead to the request of another ad, which opens in this same step: its host gets none of the text.
          New dates make a new draft too, and leave the text where it is. */}
      {step === STEP.information && (
        <InformationStep key={booking.classified?.uuid} booking={booking} origin={origin} onClose={onClose} />
      )}
      {step === STEP.payment && <Step2Screen booking={booking} />}
      {step === STEP.confirmation && <Step3Screen booking={booking} onNavigateToClassified={onClose} />}
    </BookingContext>
  );
}

/** The first step with its sheets. */
function InformationStep({ booking, origin, onClose }: { booking: Booking; origin?: string; onClose(): void }) {
  const dispatch = useDispatch();
  const sheets = useSheets<'fees' | 'deposit' | 'notAvailable'>();
  const error = useTypedSelector(BookingCreationSelectors.error);

  useOutcome(useTypedSelector(BookingCreationSelectors.statusType), {
    rejected() {
      if (!areDatesTaken(error)) return;
      sheets.open('notAvailable');
      const clearPeriods = clearPeriodsAction(booking);
      if (clearPeriods) dispatch(clearPeriods);
    },
  });

  function searchRentals() {
    dispatch(redirectToMainStackFlow());
    dispatch(navigateToSearchClassifiedsAction());
  }

  return (
    <ScreenFrame>
      <Step1Screen
        booking={booking}
        origin={origin}
        onOpenFeesInformations={() => sheets.open('fees')}
        onOpenDepositInformations={() => sheets.open('deposit')}
      />
      <BottomSheetFees {...sheets.bind('fees')} />
      <BottomSheetDeposit {...sheets.bind('deposit')} booking={booking} isMyClassified={false} />
      <NoticeSheet
        {...sheets.bind('notAvailable')}
        picture={<IconWarningOutline size={METRICS.GRID_48} />}
        title={notAvailableT('title')}
        text={notAvailableT('description')}
        buttons={[
          { text: notAvailableT('search'), onPress: searchRentals },
          { text: notAvailableT('back'), type: 'secondary', onPress: onClose },
        ]}
      />
    </ScreenFrame>
  );
}

const NotFound = ({ onBack }: { onBack(): void }) => (
  <View style={styles.notice}>
    <Notice
      picture={<DocumentNotFound />}
      title={t('notFound.title')}
      text={t('notFound.text')}
      buttons={[{ text: t('notFound.back'), onPress: onBack }]}
    />
  </View>
);

/** The service refuses its payment, but the nights may still be free. */
function ExpiredInvitation({ booking, onClose }: { booking: Booking; onClose(): void }) {
  const dispatch = useDispatch();
  const { classified: ad, inviteExpiresAt = '' } = booking;

  function showAd() {
    onClose();
    if (ad) dispatch(navigateToRLXClassifiedDetail({ uuid: ad.uuid, slug: ad.slug }));
  }

  return (
    <View style={styles.notice}>
      <Notice
        picture={<DocumentNotFound />}
        title={t('expiredInvitation.title')}
        text={t('expiredInvitation.text', { date: formatLongDate(inviteExpiresAt) })}
        buttons={[
          !!ad && { text: t('expiredInvitation.seeAd'), onPress: showAd },
          { text: t('notFound.back'), type: 'secondary', onPress: onClose },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { ...PAGE_COLUMN, flexGrow: 1, justifyContent: 'center', paddingBottom: METRICS.SPACING_48 },
});
