import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('authenticationLandingScreen', {
  fr: {
    subtitle: 'Louez, achetez et vendez\nentre gens de confiance',
    signup: 'Créer un compte',
    signin: 'Se connecter',
  },
  en: {
    subtitle: 'Rent, buy and sell\namong people you trust',
    signup: 'Create an account',
    signin: 'Log in',
  },
});
