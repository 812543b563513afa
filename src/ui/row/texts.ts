import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('row', {
  fr: { options: 'Options', moreInformation: 'Plus d’informations', close: 'Fermer' },
  en: { options: 'Options', moreInformation: 'More information', close: 'Close' },
});
