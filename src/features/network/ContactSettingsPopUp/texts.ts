import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('contactSettingsPopUpScreen', {
  fr: { title: 'Que souhaitez-vous faire\u00a0?', errortitle: 'Erreur' },
  en: { title: 'What would you like to do?', errortitle: 'Error' },
});
