import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('messageContactScreenWebView', {
  fr: { title: 'Contacter {firstName}' },
  en: { title: 'Contact {firstName}' },
});
