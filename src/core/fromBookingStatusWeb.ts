import { twoForms } from './wireEnum';

/** The tab of a list of bookings that the status word of a web link names. */
export const fromBookingStatusWeb = twoForms(
  { SENT: 'waiting', UPCOMING: 'upcoming', IN_PROGRESS: 'ongoing', FINISHED: 'done', CANCELED: 'canceled' },
  { app: 'SENT' as const },
).normalize;
