import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('BookingInvitationWebviewScreen', {
  fr: { title: 'Réservation' },
  en: { title: 'Booking' },
});
