/*
 * Holds the French and English words of the code screen and of its help card for a mail that has
 * not arrived.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The body ends in a colon because the screen prints the address on a line of its own beneath it.
 * "checking" is not visible text: it is the spinner's accessibility label. The help card asks for
 * its three bullet points by name, so a fourth would need a change in the screen too.
 */
export const t = ts18n.useTranslations('passwordRecoveryCodeScreen', {
  fr: {
    title: 'Mot de passe oublié',
    body: 'Veuillez entrer ci-dessous le code de vérification envoyé à l’adresse e-mail suivante\u00a0:',
    changeEmailLink: 'Modifier l’adresse e-mail',
    codeInputTitle: 'Code de vérification',
    sendMailWithCodeAgain: 'Renvoyer le code',
    checking: 'Vérification du code',
    helpCard: {
      title: 'Vous n’avez pas reçu votre code\u00a0?',
      bulletPoint1: 'Patientez quelques instants, l’e-mail peut mettre plusieurs minutes à arriver.',
      bulletPoint2: 'Vérifiez que l’adresse e-mail que vous avez entrée est correcte.',
      bulletPoint3:
        'Si vous rencontrez des difficultés, n’hésitez pas à nous contacter, nous sommes là pour vous assister.',
    },
  },
  en: {
    title: 'Forgot your password?',
    body: 'Please enter the verification code below which was sent to the following email address:',
    changeEmailLink: 'Modify email address',
    codeInputTitle: 'Verification code',
    sendMailWithCodeAgain: 'Resend code',
    checking: 'Checking the code',
    helpCard: {
      title: "Haven't received your code?",
      bulletPoint1: 'Please wait a few moments, as the email may take several minutes to arrive.',
      bulletPoint2: 'Check that the email address you have entered is correct.',
      bulletPoint3: "If you encounter any difficulties, don't hesitate to contact us - we're here to help.",
    },
  },
});
