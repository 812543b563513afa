import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingDetailSelectors, BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { bookingCancelT as t, bookingDetailT } from '@/domain/bookings/texts';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { useLanguage } from '@/i18n/useLanguage';
import { getQvlRouteForLanguage } from '@/links/routes/getQvlRouteForLanguage';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { IconWarningTriangleOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Row } from '@/ui/layout/Row';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useShownBooking } from '../useShownBooking';

const { cancelBookingRequest, getBookingRequest } = BookingDetailSlice.actions;

/** A guest cancels at once. A host can't: they write to the moderators. */
export function BookingCancelModal({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const dispatch = useDispatch();
  const { booking, isHost, side } = useShownBooking();
  const fullName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.fullName);
  const language = useLanguage();
  const status = useTypedSelector(BookingDetailSelectors.cancelStatus);
  const readStatus = useTypedSelector(BookingDetailSelectors.bookingStatus);
  useOutcome(status, { resolved: onClose });

  // The sheet still shows as it slides away over the cancelled booking: its warning must neither come nor go then.
  const costsFees = booking.status === 'canceled' ? !!booking.approvedAt : booking.status !== 'sent';

  // The host may have accepted since the page was read: a press as free of charge then counts no more.
  const read = () => void dispatch(getBookingRequest({ booking }));
  const price = {
    status: costsFees ? 'RESOLVED' : readStatus === 'IDLE' ? 'PENDING' : readStatus,
    retry: read,
  } as const;
  const { press, isWaiting, giveUp } = usePressOnceKnown(price, () => {
    const hasChanged = isWaiting && costsFees;
    if (isVisible && status !== 'PENDING' && !hasChanged) dispatch(cancelBookingRequest({ booking }));
  });

  function writeToModerators() {
    const classifiedUrl = getQvlRouteForLanguage('next__ui__booking__uuid__trip', language, { uuid: booking.uuid });
    onClose();
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.CLASSIFIED_VACATIONS_RENTAL,
        reportedBooking: booking,
        defaultMessage: bookingDetailT('cancelBookingAction', { fullName, classifiedUrl }),
      }),
    );
  }

  return (
    <NoticeSheet
      isVisible={isVisible}
      onShown={() => !costsFees && readStatus !== 'PENDING' && read()}
      onClose={() => {
        giveUp();
        onClose();
      }}
      title={t(`${side}.title`)}
      text={t(`${side}.description`)}
      buttons={[
        {
          text: t(`${side}.validate`),
          type: 'warning',
          isLoading: status === 'PENDING' || isWaiting,
          onPress: isHost ? writeToModerators : press,
        },
        { text: t(`${side}.cancel`), type: 'secondary', onPress: onClose },
      ]}
    >
      {!isHost && costsFees && (
        <Row align="center" gap={METRICS.SPACING_12}>
          <IconWarningTriangleOutline color={COLORS.ERROR} />
          <Text size={14} style={styles.warning}>
            {t('tenant.information')}
          </Text>
        </Row>
      )}
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({ warning: { flex: 1, lineHeight: 20, color: COLORS.ERROR } });
