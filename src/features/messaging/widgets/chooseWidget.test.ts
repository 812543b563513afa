import type { BookingStatus } from '@/domain/bookings/model/booking/BookingStatus';
import { chooseWidget, type WidgetFacts } from './chooseWidget';

const now = Date.parse('2026-08-03T12:00:00Z');
const RENTAL = { category: 'vacations__rentals', type: 'offering', isSecureBookingActivated: true } as const;

const flagged = (flag: string, isActive = true) => ({ conversation: { isActive, flags: [flag] } });
const booked = (status: BookingStatus) => ({ booking: { status } });
const invited = (left: number) => ({
  booking: { status: 'draft' as const, inviteExpiresAt: new Date(now + left).toISOString() },
});
const question = flagged('vacation_question');
const scouting = flagged('pro-real-estate-scouting');
const off = { areInvitationsOn: false };

// prettier-ignore
test.each<[string, Partial<WidgetFacts>, forHost: string | undefined, forGuest: string | undefined]>([
  ['no booking', {}, 'HostInvitationWidget', 'TenantSuggestBookingWidget'],
  ['no booking, without invitations', off, 'HostSuggestBookingWidget', 'TenantSuggestBookingWidget'],
  ['bookings that are on their way', { areBookingsKnown: false }, undefined, undefined],
  ['no online booking', { classified: { ...RENTAL, isSecureBookingActivated: false } }, undefined, undefined],
  ['a wanted rental', { classified: { ...RENTAL, type: 'wanted' as never } }, undefined, undefined],
  ['a question and a request', { ...question, ...booked('sent') }, 'CalendarQuestionWidget', 'TenantBookingWidget'],
  ['a question, without invitations', { ...question, ...booked('sent'), ...off }, 'HostBookingWidget', 'TenantBookingWidget'],
  ['a deactivated conversation', { ...flagged('vacation_question', false), hasTenantProfile: true }, undefined, undefined],
  ['an expired request', booked('expired'), 'HostInvitationWidget', 'BookingExpiredWidget'],
  ['a declined request', { ...booked('declined'), ...off }, undefined, 'BookingDeclinedWidget'],
  ['a running invitation', invited(1), 'HostBookingInviteSentWidget', 'TenantBookingInviteSentWidget'],
  ['an expired invitation', invited(-1), 'HostBookingInviteExpiredWidget', 'TenantBookingInviteExpiredWidget'],
  ['an invitation at its last instant', invited(0), undefined, undefined],
  ['an invitation, without invitations', { ...invited(1), ...off }, undefined, undefined],
  ['a plain draft', booked('draft'), undefined, undefined],
  ['an upcoming stay', booked('paidUpcoming'), undefined, undefined],
  ['a stay in progress', booked('approvedInProgress'), 'HostInvitationWidget', undefined],
  ['scouting and an expired request', { ...scouting, ...booked('expired') }, 'scoutingNotice', 'BookingExpiredWidget'],
  ['the member’s own scouting', { ...scouting, hasWrittenFirst: true, classified: undefined }, undefined, undefined],
  ['a tenant file, last of all', { hasTenantProfile: true, ...booked('draft') }, 'TenantProfileWidget', 'TenantProfileWidget'],
])('%s', (_, facts, forHost, forGuest) => {
  const usual = { classified: RENTAL, areBookingsKnown: true, areInvitationsOn: true, hasWrittenFirst: false, hasTenantProfile: false, now };
  expect([true, false].map((isHost) => chooseWidget({ ...usual, ...facts, isHost }))).toEqual([forHost, forGuest]);
});
