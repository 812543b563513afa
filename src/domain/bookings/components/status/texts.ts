/*
 * Words the line that BookingDates draws, in French and English, with dates and remaining times
 * inserted as ready-made text.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * Both sides need the same four keys, because lineOf puts the side in front of a shared name, as
 * in `tenant.declinedAt`. The expired invitation reads alike for both and so stands outside the
 * sides.
 */
export const t = ts18n.useTranslations('bookingDates', {
  fr: {
    inviteExpiredAt: 'Invitation expirée le {date}',
    landlord: {
      expiredAt: 'Il reste {time} pour répondre',
      acceptedAt: 'Acceptée le {date}',
      canceledAt: 'Annulée le {date}',
      declinedAt: 'Refusée le {date}',
    },
    tenant: {
      expiredAt: 'Le propriétaire a {time} pour répondre',
      acceptedAt: 'Accepté le {date}',
      canceledAt: 'Annulé le {date}',
      declinedAt: 'Refusé le {date}',
    },
  },
  en: {
    inviteExpiredAt: 'Invitation expired on {date}',
    landlord: {
      expiredAt: 'Only {time} remaining to respond',
      acceptedAt: 'Approved on {date}',
      canceledAt: 'Canceled on {date}',
      declinedAt: 'Declined on {date}',
    },
    tenant: {
      expiredAt: 'Owner has {time} remaining to respond',
      acceptedAt: 'Approved on {date}',
      canceledAt: 'Canceled on {date}',
      declinedAt: 'Declined on {date}',
    },
  },
});
