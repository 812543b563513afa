import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('BoosterPackPaymentWebview', {
  fr: { title: 'Acheter des Boosters' },
  en: { title: 'Purchase Bump Ups' },
});
