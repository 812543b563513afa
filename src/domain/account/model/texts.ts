import { ts18n } from '@/i18n/ts18n';

/** What goes wrong at the identity server. The numbers are the ids of its messages. */
export const authT = ts18n.useTranslations('authentication', {
  fr: {
    errors: {
      oidc: 'Une erreur est survenue lors de la connexion à {provider}',
      oidc_noQVLAccount: 'Aucun compte Quorvel n’est associé à ce compte {provider}',
      sessionExpired: 'Votre session a expiré. Veuillez vous reconnecter.',
      unknown: 'Une erreur est survenue…',
      unknownServerError: 'Erreur serveur\u00a0: code {errorCode}',
      error_1010003: 'Veuillez vous reconnecter pour effectuer cette opération.',
      error_1010004: 'Saisissez le code de vérification à six chiffres pour confirmer votre identité.',
      error_1010012: 'Préparez votre clé de sécurité avant de continuer.',
      error_1050001: 'Les modifications ont été enregistrées.',
      error_1060001:
        'Vous avez réussi à récupérer votre compte. Veuillez changer votre mot de passe ou mettre en place une méthode de connexion alternative (par exemple, une connexion sociale) dans les prochaines 3 minutes.',
      error_1060002:
        'Un e-mail contenant un lien de réinitialisation de votre mot de passe vient de vous être envoyé à l’adresse renseignée',
      error_1080001: 'Un e-mail contenant un lien de vérification a été envoyé à l’adresse que vous avez fournie.',
      error_1080002: 'Vous avez vérifié avec succès votre adresse e-mail.',
      error_4000001: 'Une erreur est survenue lors du traitement de la demande, veuillez réessayer.\n\n{defaultValue}',
      error_4000005: {
        default: 'Le mot de passe ne peut pas être utilisé, veuillez recommencer.',
        length:
          'Le mot de passe ne peut pas être utilisé car la longueur du mot de passe doit être d’au moins 8 caractères.',
        similar_identifier: 'Le mot de passe ne peut pas être utilisé car il est trop similaire à l’e-mail.',
        breach:
          'Le mot de passe ne peut pas être utilisé car il a été trouvé dans des failles de données et ne doit plus être utilisé.',
      },
      error_4000006: 'Veuillez vérifier les infos saisies et réessayer.',
      error_4000007:
        'Ce compte externe est déjà lié à un autre compte sur Quorvel, veuillez essayer avec un compte différent.',
      error_4000008: 'Le code saisi n’est pas valide, veuillez réessayer.',
      error_4000015: 'Ce compte n’existe pas ou n’a pas de clé de sécurité configurée.',
      error_4010002: 'Veuillez vérifier les infos saisies et réessayer.',
      error_4060004: 'Le lien de récupération n’est pas valide ou a déjà été utilisé. Veuillez refaire une demande.',
      error_4060005: 'Le lien de réinitialisation de votre mot de passe est expiré. Veuillez renseigner votre e-mail.',
      error_4060006: 'Code de vérification non valide ou expiré.\nVeuillez réessayer ou en renvoyer un nouveau.',
      error_4070001:
        'Le lien de vérification n’est pas valide ou a déjà été utilisé. Veuillez refaire une demande de vérification.',
    },
  },
  en: {
    errors: {
      oidc: 'An error occurred while connecting to {provider}',
      oidc_noQVLAccount: 'No Quorvel account is linked to this {provider} account',
      sessionExpired: 'Your session has expired. Please log in again.',
      unknown: 'An error has occurred…',
      unknownServerError: 'Server error: code {errorCode}',
      error_1010003: 'Please log in again to continue.',
      error_1010004: 'Enter the six-digit verification code to confirm your identity.',
      error_1010012: 'Have your security key ready before you continue.',
      error_1050001: 'Your changes have been saved.',
      error_1060001:
        'You have recovered your account. Please change your password or set up another way to log in (a social account, for example) within the next 3 minutes.',
      error_1060002: 'An email with a link to reset your password has just been sent to the address you entered',
      error_1080001: 'An email with a verification link has been sent to the address you provided.',
      error_1080002: 'Your email address has been verified.',
      error_4000001: 'An error occurred while processing your request. Please try again.\n\n{defaultValue}',
      error_4000005: {
        default: 'This password cannot be used. Please choose another one.',
        length: 'This password cannot be used because it must be at least 8 characters long.',
        similar_identifier: 'This password cannot be used because it is too similar to your email address.',
        breach: 'This password cannot be used because it has been found in data breaches and is no longer safe.',
      },
      error_4000006: 'Please check the details you entered and try again.',
      error_4000007: 'This external account is already linked to another Quorvel account. Please try a different one.',
      error_4000008: 'The code you entered is not valid. Please try again.',
      error_4000015: 'This account does not exist or has no security key set up.',
      error_4010002: 'Please check the details you entered and try again.',
      error_4060004: 'The recovery link is not valid or has already been used. Please request a new one.',
      error_4060005: 'The link to reset your password has expired. Please enter your email address.',
      error_4060006: 'The verification code is not valid or has expired.\nPlease try again or request a new one.',
      error_4070001: 'The verification link is not valid or has already been used. Please request a new one.',
    },
  },
});

/** The sign-in screen's title, and the words for the phone's own ways in: its sensor and the providers' kits. */
export const loginT = ts18n.useTranslations('loginScreen', {
  fr: {
    title: 'Connectez-vous sur Quorvel',
    biometricTitle: 'Veuillez vous authentifier',
    biometricCancelText: 'Annuler',
    biometricFallbackLabel: 'Montrer le mot de passe',
    biometricSensorErrorDescription: 'Une erreur s’est produite lors de l’identification biométrique',
    facebooklogincanceled: 'La connexion via Facebook a été annulée',
    facebooknouserdata: 'Impossible de se connecter via Facebook',
    googlelogincanceled: 'La connexion via Google a été annulée',
    googleloginprogress: 'La connexion via Google est en cours',
    googleloginnotavailable: 'La connexion via Google n’est pas disponible',
    googleerror: 'Une erreur est survenue lors de la connexion avec Google',
    appleerror: 'Une erreur est survenue lors de la connexion avec Apple',
  },
  en: {
    title: 'Log in to Quorvel',
    biometricTitle: 'Please confirm your identity',
    biometricCancelText: 'Cancel',
    biometricFallbackLabel: 'Show password',
    biometricSensorErrorDescription: 'An error occurred during biometric identification',
    facebooklogincanceled: 'Signing in with Facebook was cancelled',
    facebooknouserdata: 'Unable to sign in with Facebook',
    googlelogincanceled: 'Signing in with Google was cancelled',
    googleloginprogress: 'Signing in with Google is already in progress',
    googleloginnotavailable: 'Signing in with Google is not available',
    googleerror: 'An error occurred while signing in with Google',
    appleerror: 'An error occurred while signing in with Apple',
  },
});
