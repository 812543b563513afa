import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('donateScreenWebview', {
  fr: { title: 'Faire un don à QVL' },
  en: { title: 'Make a donation to QVL' },
});
