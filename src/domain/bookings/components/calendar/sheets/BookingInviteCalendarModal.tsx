/*
 * Lets a host pick a stay on a rental's calendar and sends it as an invitation to one member. The
 * outer component draws the sheet and its heading; the inner one holds the chosen period through
 * useRLXCalendar and shares it between the calendar and the footer. A submitted period becomes a
 * create request in the store. Its status comes back from there, marks the button as submitting
 * while pending, and closes the sheet once resolved.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetTitle } from '@/ui/sheet/BottomSheetTitle';
import { toStayNights } from '../../../model/calendar/periodRules';
import { BookingInvitesSelectors, BookingInvitesSlice } from '../../../store/rlx/BookingInvitesSlice';
import { calendarModalT as t } from '../../../texts';
import { CalendarFooter, StayRows } from '../CalendarFooter';
import { ClassifiedCalendar } from '../ClassifiedCalendar';
import { useRLXCalendar } from '../hooks/useRLXCalendar';

interface Props {
  newClassified: { uuid: string; currency?: string };
  /** The member who is invited. */
  correspondant?: { uuid?: string; fullName?: string };
  isVisible: boolean;
  /** Also once the invitation has been sent. */
  onClose(): void;
}

/** A host chooses dates, which the service then holds for the member they are writing to. */
export function BookingInviteCalendarModal({ newClassified, correspondant, isVisible, onClose }: Props) {
  // Without a name the title is still built, with an empty string in its place.
  const title = t('inviteBookingModal.title', { tenantName: correspondant?.fullName ?? '' });
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} aria-label={title}>
      <View style={styles.header}>
        <BottomSheetTitle style={styles.title}>{title}</BottomSheetTitle>
        <Text size="small" style={styles.text}>
          {t('inviteBookingModal.text')}
        </Text>
      </View>
      <InviteCalendar
        classifiedId={newClassified.uuid}
        currency={newClassified.currency}
        correspondantId={correspondant?.uuid ?? ''}
        onSuccess={onClose}
      />
    </BottomSheet>
  );
}

interface InviteCalendarProps {
  classifiedId: string;
  currency?: string;
  correspondantId: string;
  onSuccess(): void;
}

function InviteCalendar({ classifiedId, currency, correspondantId: tenantId, onSuccess }: InviteCalendarProps) {
  const dispatch = useDispatch();
  // No initialPeriod is given, so the choice starts from the dates of the search, if there are
  // any.
  const calendar = useRLXCalendar({
    classifiedId,
    currency,
    // The hook's submit calls this only for a complete period that is neither too short nor
    // invalid, so nothing is checked again here.
    onConfirm(period) {
      const { startedAt: start, endedAt: end } = toStayNights(period);
      dispatch(BookingInvitesSlice.actions.createBookingInviteRequest({ classifiedId, start, end, tenantId }));
    },
  });
  // The status is read under the same ad and member as the request was dispatched with. If the two
  // pairs differed, the button and the closing would follow another invitation.
  const status = useTypedSelector((state) => BookingInvitesSelectors.createStatus(state, { classifiedId, tenantId }));
  // Only the resolved outcome has a handler: after a failure nothing here closes the sheet, and
  // the chosen period stays.
  useOutcome(status, { resolved: onSuccess });

  return (
    <>
      <ClassifiedCalendar {...calendar} />
      <CalendarFooter>
        <StayRows
          // The warning of an out-of-date calendar is meant for guests.
          calendar={{ ...calendar, calendarNotUpToDate: false }}
          submitText={t('buttons.invite')}
          isSubmitting={status === 'PENDING'}
        />
      </CalendarFooter>
    </>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_8 },
  title: { marginBottom: METRICS.SPACING_8 },
  text: { lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY },
});
