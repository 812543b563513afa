import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('loginView', {
  fr: {
    emailplaceholder: 'E-mail',
    passwordplaceholder: 'Mot de passe',
    connectbuttonlabel: 'Se connecter',
    biometricButton: 'Se connecter par biométrie',
    forgottenPassword: 'Mot de passe oublié\u00a0?',
    orSeparator: 'ou',
    connectButton: {
      google: 'Se connecter avec Google',
      facebook: 'Se connecter avec Facebook',
      apple: 'Se connecter avec Apple',
    },
    noAccount: 'Vous découvrez Quorvel\u00a0?',
    buttonsignup: 'Créer un compte',
    leakedCredentialsCard: {
      title: 'Renforcez la sécurité de votre compte en modifiant votre mot de passe',
      body: 'Pour garantir la sécurité de tous, nous vous invitons à modifier votre mot de passe.',
      infoLink: 'Pourquoi modifier mon mot de passe\u00a0?',
      cta: 'Modifier mon mot de passe',
      infoModal: {
        title: 'Pourquoi modifier votre mot de passe\u00a0?',
        body: 'Chez Quorvel, la sécurité du réseau est notre priorité numéro 1. Nous vous invitons donc à\u00a0:',
        list: {
          line1: 'Utiliser un mot de passe différent sur chaque site que vous utilisez\u00a0;',
          line2: 'Changer régulièrement vos mots de passe.',
        },
        cta: 'J’ai compris',
      },
    },
  },
  en: {
    emailplaceholder: 'Email',
    passwordplaceholder: 'Password',
    connectbuttonlabel: 'Log in',
    biometricButton: 'Log in with biometrics',
    forgottenPassword: 'Forgot your password?',
    orSeparator: 'or',
    connectButton: {
      google: 'Sign in with Google',
      facebook: 'Sign in with Facebook',
      apple: 'Sign in with Apple',
    },
    noAccount: 'Do you want to know more about Quorvel?',
    buttonsignup: 'Sign up',
    leakedCredentialsCard: {
      title: 'Strengthen your account security by changing your password',
      body: "To ensure everyone's security, please change your password.",
      infoLink: 'Why should I change my password?',
      cta: 'Change my password',
      infoModal: {
        title: 'Why change your password?',
        body: 'At Quorvel, network security is our #1 priority. We therefore kindly request you to:',
        list: {
          line1: 'Use a different password for each site you use.',
          line2: 'Change your passwords regularly.',
        },
        cta: 'I understand',
      },
    },
  },
});
