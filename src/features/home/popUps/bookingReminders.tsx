import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingCreationSelectors } from '@/domain/bookings/store/BookingCreationSlice';
import { formatPeriodAsPair } from '@/i18n/dates/formatPeriod';
import {
  navigateToBookingCreationFlowForSpecificBooking,
  navigateToTripList,
} from '@/navigation/destinations/bookings';
import type { PendingBookingInvite } from '@/services/vacation/vacationAnswers';
import { IconMibbleCalendar, IconMibbleIsland } from '@/theme/illustrations/illustrations';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { inviteNagT, requestNagT } from './texts';

const PICTURE_SIZE = 80;

interface SheetBinding {
  isVisible: boolean;
  onClose(): void;
}

interface RequestsProps extends SheetBinding {
  pendingBookings: Booking[];
  onAnswerButtonPressed(): void;
}

/** Tells a host that members wait for an answer. */
export function BottomSheetPendingBookingRequestNag({
  pendingBookings,
  onAnswerButtonPressed,
  ...sheet
}: RequestsProps) {
  const count = pendingBookings.length;
  return (
    <NoticeSheet
      {...sheet}
      // Behind another screen it may have outlived the last request.
      isVisible={sheet.isVisible && count > 0}
      onShown={() => trackQvlEvent('vacation booking - pending requests popup', { popup_viewed: true })}
      picture={<IconMibbleCalendar size={PICTURE_SIZE} />}
      title={requestNagT('newTitle', { count })}
      titleSize="h4"
      text={
        count === 1
          ? requestNagT('singleDescription', { name: pendingBookings[0].tenantFullname })
          : requestNagT('description', { count })
      }
      buttons={[{ text: requestNagT('action'), onPress: () => onAnswerButtonPressed() }]}
    />
  );
}

function describeInvitation({ hostFullName: name, city, start, end }: PendingBookingInvite) {
  const [dateFrom, dateEnd] = formatPeriodAsPair(start, end);
  return inviteNagT('singleDescription', { name, city, dateFrom, dateEnd });
}

/** Tells a member that hosts have invited them to book. */
export function BottomSheetPendingBookingInviteNag({
  pendingBookingInvites: invites,
  ...sheet
}: SheetBinding & { pendingBookingInvites: PendingBookingInvite[] }) {
  const dispatch = useDispatch();
  const isLoading = useTypedSelector(BookingCreationSelectors.isFetching);
  const count = invites.length;
  if (!count) return null;

  function onPress() {
    dispatch(count > 1 ? navigateToTripList('INVITE') : navigateToBookingCreationFlowForSpecificBooking(invites[0].id));
    sheet.onClose();
  }

  return (
    <NoticeSheet
      {...sheet}
      picture={<IconMibbleIsland size={PICTURE_SIZE} />}
      title={inviteNagT('title', { count })}
      titleSize="h4"
      text={count === 1 ? describeInvitation(invites[0]) : inviteNagT('description', { count })}
      buttons={[{ text: inviteNagT('action', { count }), isLoading, onPress }]}
    />
  );
}
