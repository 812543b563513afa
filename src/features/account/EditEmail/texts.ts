import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('editEmailScreen', {
  fr: {
    title: 'E-mail',
    emailField: {
      placeholder: 'E-mail',
    },
    submitButton: {
      add: 'Ajouter',
    },
    body: 'Un e-mail de vérification sera envoyé à l’adresse que vous aurez saisie. Veuillez cliquer sur le lien de confirmation. Si vous ne le trouvez pas, vérifiez d’abord vos spams.',
    alreadyLinkedError: 'Cette adresse e-mail est déjà associée à votre compte',
  },
  en: {
    title: 'Email',
    emailField: {
      placeholder: 'Email',
    },
    submitButton: {
      add: 'Add',
    },
    body: "A verification email will be sent to the address you entered. Please click on the confirmation link. If you can't find it, check your spam.",
    alreadyLinkedError: 'This email address is already associated with your account',
  },
});
