import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('SignupBirthDateScreen', {
  fr: {
    title: 'Quelle est votre date de naissance\u00a0?',
    buttonlabel: 'Suivant',
    errortitle: 'Inscription interrompue',
  },
  en: {
    title: 'What is your date of birth?',
    buttonlabel: 'Next',
    errortitle: 'Registration interrupted',
  },
});
