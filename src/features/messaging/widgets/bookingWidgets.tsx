import { BookingWidget, type BookingWidgetRow } from './BookingWidget';
import type { WidgetProps } from './ConversationWidget';

/** A component for each row, so that a card which gives way to another starts afresh. */
const widgetOf = (row: BookingWidgetRow) =>
  function Widget(props: WidgetProps) {
    return <BookingWidget {...props} {...row} />;
  };

const INVITE_VIEWED = 'messaging - conversation with invite - widget viewed';

export const bookingWidgets = {
  HostBookingWidget: widgetOf({
    text: 'booking.host.text',
    action: { text: 'booking.host.action', opens: 'booking' },
  }),
  TenantBookingWidget: widgetOf({
    text: 'booking.tenant.text',
    action: { text: 'booking.tenant.action', opens: 'booking' },
  }),
  BookingExpiredWidget: widgetOf({
    text: 'bookingExpired.tenant.text',
    action: { text: 'bookingExpired.tenant.action', opens: 'calendar' },
  }),
  BookingDeclinedWidget: widgetOf({
    text: 'bookingDeclined.tenant.text',
    action: { text: 'bookingDeclined.tenant.action', opens: 'calendar' },
  }),
  HostBookingInviteExpiredWidget: widgetOf({
    text: 'inviteExpired.host.text',
    action: { text: 'inviteExpired.host.action', opens: 'invitation' },
  }),
  TenantBookingInviteExpiredWidget: widgetOf({
    text: 'inviteExpired.tenant.text',
    action: { text: 'inviteExpired.tenant.action', opens: 'calendar' },
  }),
  HostBookingInviteSentWidget: widgetOf({
    text: 'inviteBookingSent.host.text',
    viewed: [INVITE_VIEWED, { is_owner: true }],
  }),
  TenantBookingInviteSentWidget: widgetOf({
    text: 'inviteBookingSent.tenant.text',
    action: { text: 'inviteBookingSent.tenant.action', opens: 'bookingFlow' },
    viewed: [INVITE_VIEWED, { is_owner: false }],
  }),
  HostInvitationWidget: widgetOf({
    text: 'inviteBooking.host.trustText',
    action: { text: 'inviteBooking.host.action', opens: 'invitation' },
    viewed: ['messaging - conversation without booking - widget viewed', { is_owner: true, is_host_invite: true }],
  }),
  HostSuggestBookingWidget: widgetOf({
    text: 'suggestBooking.host.text',
    action: { text: 'suggestBooking.host.action', opens: 'article' },
  }),
  TenantSuggestBookingWidget: widgetOf({
    text: 'suggestBooking.tenant.text',
    action: { text: 'suggestBooking.tenant.action', opens: 'calendar' },
  }),
};
