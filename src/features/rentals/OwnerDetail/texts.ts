import { ts18n } from '@/i18n/ts18n';

/** The spoken name of the header's icon. */
export const headerT = ts18n.useTranslations('HostHeader', {
  fr: { edit: 'Modifier l’annonce' },
  en: { edit: 'Edit the ad' },
});
