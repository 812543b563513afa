import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('loginTotpScreen', {
  fr: {
    screenTitle: 'Vérification en deux étapes',
    helpText: 'Saisissez le code de vérification à six chiffres pour confirmer votre identité.',
    checking: 'Vérification du code',
  },
  en: {
    screenTitle: 'Two-factor authentication',
    helpText: 'Enter the six-digit verification code to confirm your identity.',
    checking: 'Checking the code',
  },
});
