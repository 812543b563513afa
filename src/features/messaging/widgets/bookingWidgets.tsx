import { BookingWidget, type BookingWidgetRow } from './BookingWidget';
import type { WidgetProps } from './ConversationWidget';

/** A component for each row, so that a card which gives way to another starts afresh. */
const createWidget = (row: BookingWidgetRow) =>
  function Widget(props: WidgetProps) {
    return <BookingWidget {...props} {...row} />;
  };

const INVITE_VIEWED_EVENT = 'messaging - conversation with invite - widget viewed';

export const bookingWidgets = {
  HostBookingWidget: createWidget({
    text: 'booking.host.text',
    action: { text: 'booking.host.action', opens: 'booking' },
  }),
  TenantBookingWidget: createWidget({
    text: 'booking.tenant.text',
    action: { text: 'booking.tenant.action', opens: 'booking' },
  }),
  BookingExpiredWidget: createWidget({
    text: 'bookingExpired.tenant.text',
    action: { text: 'bookingExpired.tenant.action', opens: 'calendar' },
  }),
  BookingDeclinedWidget: createWidget({
    text: 'bookingDeclined.tenant.text',
    action: { text: 'bookingDeclined.tenant.action', opens: 'calendar' },
  }),
  HostBookingInviteExpiredWidget: createWidget({
    text: 'inviteExpired.host.text',
    action: { text: 'inviteExpired.host.action', opens: 'invitation' },
  }),
  TenantBookingInviteExpiredWidget: createWidget({
    text: 'inviteExpired.tenant.text',
    action: { text: 'inviteExpired.tenant.action', opens: 'calendar' },
  }),
  HostBookingInviteSentWidget: createWidget({
    text: 'inviteBookingSent.host.text',
    viewedEvent: [INVITE_VIEWED_EVENT, { is_owner: true }],
  }),
  TenantBookingInviteSentWidget: createWidget({
    text: 'inviteBookingSent.tenant.text',
    action: { text: 'inviteBookingSent.tenant.action', opens: 'bookingFlow' },
    viewedEvent: [INVITE_VIEWED_EVENT, { is_owner: false }],
  }),
  HostInvitationWidget: createWidget({
    text: 'inviteBooking.host.trustText',
    action: { text: 'inviteBooking.host.action', opens: 'invitation' },
    viewedEvent: ['messaging - conversation without booking - widget viewed', { is_owner: true, is_host_invite: true }],
  }),
  HostSuggestBookingWidget: createWidget({
    text: 'suggestBooking.host.text',
    action: { text: 'suggestBooking.host.action', opens: 'article' },
  }),
  TenantSuggestBookingWidget: createWidget({
    text: 'suggestBooking.tenant.text',
    action: { text: 'suggestBooking.tenant.action', opens: 'calendar' },
  }),
};
