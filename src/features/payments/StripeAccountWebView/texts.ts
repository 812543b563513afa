import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('stripeAccountScreenWebView', {
  fr: { title: 'Ajouter votre IBAN' },
  en: { title: 'Add your IBAN' },
});
