import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { oneOf } from '@/core/wireEnum';

export const BookingResponseStatus = {
  DRAFT: 'draft',
  SENT: 'sent',
  APPROVED: 'approved',
  /** The deposit has been transferred to the host. */
  PAID: 'paid',
  CANCELED: 'canceled',
  DECLINED: 'declined',
  EXPIRED: 'expired',
  UNKNOWN: 'unknown',
} as const;
export type BookingResponseStatus = (typeof BookingResponseStatus)[keyof typeof BookingResponseStatus];

const UNDATED_STATUSES = {
  DRAFT: 'draft',
  SENT: 'sent',
  CANCELED: 'canceled',
  DECLINED: 'declined',
  EXPIRED: 'expired',
} as const;

/** The service's statuses, with accepted stays split by the day on which the booking was read. */
export const BookingStatus = {
  ...UNDATED_STATUSES,
  APPROVED_UPCOMING: 'approvedUpcoming',
  APPROVED_IN_PROGRESS: 'approvedInProgress',
  APPROVED_FINISHED: 'approvedFinished',
  PAID_UPCOMING: 'paidUpcoming',
  PAID_IN_PROGRESS: 'paidInProgress',
  PAID_FINISHED: 'paidFinished',
} as const;
export type BookingStatus = (typeof BookingStatus)[keyof typeof BookingStatus];

/** The host's tabs, in their order. */
export const BookingListStatusType = {
  INVITE: 'INVITE',
  SENT: 'SENT',
  UPCOMING: 'UPCOMING',
  IN_PROGRESS: 'IN_PROGRESS',
  FINISHED: 'FINISHED',
  CANCELED: 'CANCELED',
} as const;
export type BookingListStatusType = keyof typeof BookingListStatusType;

const { INVITE, ...LATER_TABS } = BookingListStatusType;

/** The guest's tabs, in their order. */
export const TripListStatusType = { INVITE, DRAFT: 'DRAFT', ...LATER_TABS } as const;
export type TripListStatusType = keyof typeof TripListStatusType;

export const BookingListStatus: Record<BookingListStatusType, BookingStatus[]> = {
  INVITE: ['draft'],
  SENT: ['sent'],
  UPCOMING: ['approvedUpcoming', 'paidUpcoming'],
  IN_PROGRESS: ['approvedInProgress', 'paidInProgress'],
  FINISHED: ['approvedFinished', 'paidFinished'],
  CANCELED: ['canceled', 'declined', 'expired'],
};

/** Two tabs hold drafts: `isInvitation` tells them apart. */
export const TripListStatus: Record<TripListStatusType, BookingStatus[]> = { ...BookingListStatus, DRAFT: ['draft'] };

const isOneOf = (statuses: BookingStatus[]) => (status?: BookingStatus) => !!status && statuses.includes(status);

type Invitation = { status: BookingStatus; inviteExpiresAt?: string | null };
const isInvitation = ({ status, inviteExpiresAt }: Invitation) => status === 'draft' && !!inviteExpiresAt;

export const BookingStatusHelper = {
  isUpcoming: isOneOf(BookingListStatus.UPCOMING),
  isInProgress: isOneOf(BookingListStatus.IN_PROGRESS),
  isFinished: isOneOf(BookingListStatus.FINISHED),
  isApproved: isOneOf(['approvedUpcoming', 'approvedInProgress', 'approvedFinished']),
  isPaid: isOneOf(['paidUpcoming', 'paidInProgress', 'paidFinished']),
  isWrong: isOneOf(BookingListStatus.CANCELED),
  isDraft: isOneOf(['draft']),
  isInvitation,
  /** It stays a draft, and an invitation, once its time has run out. */
  isExpiredInvitation: (booking: Invitation, now = Date.now()) =>
    isInvitation(booking) && Date.parse(booking.inviteExpiresAt!) <= now,
  /** Its arrival went by before it was sent. */
  isPastDraft: ({ status, startedAt }: { status: BookingStatus; startedAt?: string }, now = Date.now()) =>
    status === 'draft' && daysUntil(startedAt, now) < 0,
};

const undatedStatusOf = oneOf(UNDATED_STATUSES);

/** Not a number for a day that can't be read, so that every comparison fails. */
const daysUntil = (day?: string | null, now = Date.now()) => differenceInCalendarDays(parseISO(day ?? ''), now);

/** `endedAt` is the day of departure, on which the stay is still in progress. */
export function normalizeBookingStatus(
  status: Exclude<BookingResponseStatus, 'unknown'>,
  startedAt?: string,
  endedAt?: string,
): BookingStatus {
  const undatedStatus = undatedStatusOf(status);
  if (undatedStatus) return undatedStatus;

  const family = status === 'approved' ? 'approved' : 'paid';
  const [arrival, departure] = [startedAt, endedAt].map((day) => daysUntil(day));
  if (arrival > 0) return `${family}Upcoming`;
  if (arrival <= 0 && departure >= 0) return `${family}InProgress`;
  return departure < 0 ? `${family}Finished` : 'draft';
}

export function toBookingStatusResponse(status?: BookingStatus): BookingResponseStatus {
  if (BookingStatusHelper.isApproved(status)) return 'approved';
  if (BookingStatusHelper.isPaid(status)) return 'paid';
  return undatedStatusOf(status) ?? 'unknown';
}
