import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('SignUpFullNameScreen', {
  fr: {
    title: 'Comment vous appelez-vous\u00a0?',
    firstnameinputplaceholder: 'Prénom',
    nameinputplaceholder: 'Nom de famille',
    buttonlabel: 'Suivant',
    samename:
      'Nos vérifications indiquent qu’il y a probablement une erreur sur votre prénom ou nom. Pouvez-vous les revérifier soigneusement\u00a0?',
  },
  en: {
    title: 'What is your name?',
    firstnameinputplaceholder: 'First name',
    nameinputplaceholder: 'Last name',
    buttonlabel: 'Next',
    samename:
      'Our checks suggest that there may be a mistake in your first or last name. Could you check them both carefully?',
  },
});
