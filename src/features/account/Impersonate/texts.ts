import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ImpersonateWebView', {
  fr: {
    title: 'Impersonification',
  },
  en: {
    title: 'Impersonate',
  },
});
