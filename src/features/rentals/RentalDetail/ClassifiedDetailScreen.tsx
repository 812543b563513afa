import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { useConversationRequest } from '@/core/useConversationRequest';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useDraftRequest } from '@/domain/bookings/components/calendar/hooks/useDraftRequest';
import type { RlxClassified } from '@/domain/bookings/model/rental/RlxClassified';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import { ClassifiedsSelectors, ClassifiedsSlice } from '@/domain/bookings/store/rlx/ClassifiedsSlice';
import { useLeaveAd } from '@/domain/classified-sections/components/useLeaveAd';
import { StackActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconInformationOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useLeave } from '@/ui/hooks/useLeave';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { Footer } from '@/ui/overlay/Footer';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { PauseWall, PendingMemberWall } from '../ad/blockingSheets';
import { useSplittedRlxCalendar } from '../splitCalendar/useSplittedRlxCalendar';
import { NotFound } from './NotFound';
import { RentalPage } from './RentalPage';
import { useRental } from './useRental';
import { useRentalVisit } from './useRentalVisit';

/** A holiday rental as a guest sees it. */
export default function ClassifiedDetailScreen() {
  const uuid = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'uuid');
  const isCalendarDisplayed = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'isCalendarDisplayed');
  const slugOfOwnRental = useSlugOfOwnRental(uuid);
  const leave = useLeaveAd();
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  if (!uuid) return <NotFound />;
  // A host who has just paid is shown the calendar that guests will see.
  if (slugOfOwnRental && !isCalendarDisplayed) return <RedirectToOwnAd key={uuid} uuid={uuid} slug={slugOfOwnRental} />;
  // Another rental may reach the open screen, and must find nothing of this one.
  return <GuestDetail key={uuid} />;
}

/** That of the rental once it is known to be the member's own. */
const useSlugOfOwnRental = (uuid?: string) =>
  useTypedSelector((state) => {
    const rental = ClassifiedsSelectors.selectItemById(state, uuid);
    return rental?.owner.id && rental.owner.id === CurrentUserSelectors.userUuid(state) ? rental.slug : undefined;
  });

/** A link and the map lead here whoever follows them: to its host, an ad offers other things. */
function RedirectToOwnAd(rental: { uuid: string; slug: string }) {
  const shouldScrollToReviews = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'shouldScrollToReviews');
  const leave = useLeave();
  useEffectOnce(() => {
    const params = { ...rental, shouldScrollToReviews };
    leave(StackActions.replace({ routeName: 'RLX_OWNER_CLASSIFIED_DETAIL', params }));
    return true;
  });
  return <View style={styles.screen} />;
}

function GuestDetail() {
  const dispatch = useDispatch();
  const { uuid, rental, status } = useRental();
  const isNotFound = useTypedSelector((state) => ClassifiedsSelectors.selectIsNotFoundById(state, uuid));
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const isPaused = rental?.status === 'paused';
  useRentalVisit();

  // A card's record may be out of date, and has no calendar. While the rental is read again, all stays in its place.
  const [hasLoadedOnce, setHasLoadedOnce] = useState(false);
  if (status === StatusType.RESOLVED && !hasLoadedOnce) setHasLoadedOnce(true);
  const isBookable = hasLoadedOnce && !!rental?.hasOnlinePayment && !isPaused;

  // The calendar would rise over a wall.
  const isCalendarDisplayed =
    useNavigationParam('RLX_CLASSIFIED_DETAIL', 'isCalendarDisplayed') && !isPendingMember && !isPaused;
  const { book, giveUp, isBooking } = useDraftRequest(uuid);
  const { calendarModal, Components } = useSplittedRlxCalendar({
    classifiedId: uuid,
    isCalendarDisplayed,
    isSubmitting: isBooking,
    skip: status !== StatusType.RESOLVED,
    onSelectionChange: giveUp,
    onConfirm: book,
  });
  useDidFocus(() => isCalendarDisplayed && calendarModal.open());
  // A request that is paid for above leaves no dates to choose, until the guest asks for the calendar again.
  const { setParams } = useNavigation<'RLX_CLASSIFIED_DETAIL'>();
  const isInFront = useIsInFront();
  const isOwner = !!useSlugOfOwnRental(uuid);
  const nbRequests = useTypedSelector(
    (state) =>
      BookingSelectors.bookings(state).filter((one) => one.classified?.uuid === uuid && one.status === 'sent').length,
  );
  useUpdate(() => {
    if (isInFront || isOwner) return;
    calendarModal.handleClose();
    setParams({ isCalendarDisplayed: undefined });
  }, [nbRequests]);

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
      {isBookable && Components.CalendarModal}
      {isBookable && Components.Footer}
      {rental?.hasOnlinePayment === false && <ContactFooter rental={rental} />}
    </View>
  );
}

function ContactFooter({ rental: { id, owner } }: { rental: RlxClassified }) {
  const { contact, isContacting } = useConversationRequest();
  return (
    <Footer isOpen style={styles.footer}>
      <InfoCard icon={<IconInformationOutline />} text={t('noOnlinePayment.text')} />
      <FullWidthButton
        text={t('noOnlinePayment.contact')}
        isLoading={isContacting}
        onPress={() => contact({ classifiedId: id, correspondantId: owner.id })}
      />
    </Footer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  footer: { gap: METRICS.SPACING_12 },
});
