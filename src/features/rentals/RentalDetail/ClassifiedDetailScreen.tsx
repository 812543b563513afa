import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { createConversationRequest } from '@/core/createConversationRequest';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useSplittedRlxCalendar } from '@/domain/bookings/components/calendar/split/useSplittedRlxCalendar';
import { toStayNights } from '@/domain/bookings/model/calendar/periodRules';
import type { RlxClassified } from '@/domain/bookings/model/rental/RlxClassified';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { ClassifiedsSelectors, ClassifiedsSlice } from '@/domain/bookings/store/rlx/ClassifiedsSlice';
import { useLeaveAd } from '@/domain/classified-sections/components/useLeaveAd';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconInformationOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { Footer } from '@/ui/overlay/Footer';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { PauseWall, PendingMemberWall } from '../ad/walls';
import { NotFound } from './NotFound';
import { RentalPage } from './RentalPage';
import { useRental } from './useRental';
import { useRentalVisit } from './useRentalVisit';

/** A holiday rental as a guest sees it. */
export default function ClassifiedDetailScreen() {
  const uuid = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'uuid');
  const leave = useLeaveAd();
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  // Another rental may reach the open screen, and must find nothing of this one.
  return uuid ? <Detail key={uuid} /> : <NotFound />;
}

function Detail() {
  const dispatch = useDispatch();
  const { uuid, rental, status } = useRental();
  const isNotFound = useTypedSelector((state) => ClassifiedsSelectors.selectIsNotFoundById(state, uuid));
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const isPaused = rental?.status === 'paused';
  useRentalVisit();

  // The calendar would rise over a wall.
  const isCalendarDisplayed =
    useNavigationParam('RLX_CLASSIFIED_DETAIL', 'isCalendarDisplayed') && !isPendingMember && !isPaused;
  const { calendarModal, Components } = useSplittedRlxCalendar({
    classifiedId: uuid,
    isCalendarDisplayed,
    skip: status !== StatusType.RESOLVED,
    onConfirm: (stay) =>
      dispatch(BookingCreationSlice.actions.createBookingRequest({ classifiedUuid: uuid, ...toStayNights(stay) })),
  });
  useDidFocus(() => isCalendarDisplayed && calendarModal.open());

  if (isNotFound) return <NotFound />;
  if (status === StatusType.REJECTED) {
    return (
      <Screen header="bar" scrolls={false}>
        <LoadFailure onRetry={() => dispatch(ClassifiedsSlice.actions.getClassified(uuid))} />
      </Screen>
    );
  }
  return (
    <View style={styles.screen}>
      {isPendingMember ? <PendingMemberWall /> : isPaused && <PauseWall />}
      <RentalPage />
      {!!rental?.hasOnlinePayment && !isPaused && Components.CalendarModal}
      {rental?.hasOnlinePayment === false ? <ContactFooter rental={rental} /> : Components.Footer}
    </View>
  );
}

function ContactFooter({ rental: { id, owner } }: { rental: RlxClassified }) {
  const dispatch = useDispatch();
  return (
    <Footer isOpen style={styles.footer}>
      <InfoCard icon={<IconInformationOutline />} text={t('noOnlinePayment.text')} />
      <FullWidthButton
        text={t('noOnlinePayment.contact')}
        onPress={() => dispatch(createConversationRequest({ classifiedId: id, correspondantId: owner.id }))}
      />
    </Footer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  footer: { gap: METRICS.SPACING_12 },
});
