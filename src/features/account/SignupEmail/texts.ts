import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('SignupEmailScreen', {
  fr: {
    title: 'Créez votre compte',
    emailinputplaceholder: 'Votre e-mail',
    passwordinputplaceholder: 'Mot de passe (6 caractères minimum)',
    buttonlabel: 'Suivant',
    thirdPartySignup: 'Ou s’inscrire avec',
    existingMember: 'Cette adresse email est déjà liée à un membre.',
    errortitle: 'Inscription interrompue',
  },
  en: {
    title: 'Create your account',
    emailinputplaceholder: 'Your email',
    passwordinputplaceholder: 'Password (six characters minimum)',
    buttonlabel: 'Next',
    thirdPartySignup: 'Or signup with',
    existingMember: 'This email address is already linked to another member.',
    errortitle: 'Registration interrupted',
  },
});
