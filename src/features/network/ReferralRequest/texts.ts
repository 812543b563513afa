import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('referralRequestScreen', {
  fr: {
    title: 'Demander le parrainage de…',
    pendingSponsorshipRequest: 'Parrainage en attente',
    label: 'Message (obligatoire)',
    placeholder: 'Saisissez un message qui explique pourquoi vous sollicitez son parrainage',
    helpText: '{minLength} caractères minimum',
    lengthError: 'Ce champ requiert {minLength} caractères minimum',
    sendbutton: 'Envoyer',
    or: 'ou',
    askViaTitle: '{name} fait déjà partie de vos contacts\u00a0?',
    askViaBody: 'Contactez-{gender, select, female {la} male {le} other {le}} par vos propres moyens',
    askViaButton: 'Demander le parrainage via…',
    infoTitle: 'Votre parrain, c’est votre garant\u00a0!',
    infoBody:
      'Lorsqu’un membre accepte votre demande de parrainage, celui-ci s’engage en se portant garant de votre comportement avec les autres membres.',
    success: 'Votre demande de parrainage a bien été envoyée à {name}',
    emailNotVerifiedTitle: 'Vous ne pouvez pas encore faire de demande de parrainage depuis l’annuaire',
    emailNotVerifiedDescription:
      'Veuillez confirmer votre e-mail\u00a0: <b>{email}</b> en cliquant sur le lien que vous avez reçu. Si vous ne le trouvez pas, vérifiez d’abord vos spams.',
    resendVerificationEmail: 'Renvoyer l’email de vérification',
  },
  en: {
    title: 'Request Sponsorship from…',
    pendingSponsorshipRequest: 'Sponsorship pending',
    label: 'Message (required)',
    placeholder: "Enter a message explaining why you're asking for their Sponsorship",
    helpText: 'Minimum {minLength} characters',
    lengthError: 'A minimum of {minLength} characters are required for this field',
    sendbutton: 'Send',
    or: 'or',
    askViaTitle: 'Is {name} already in your contacts?',
    askViaBody: 'Contact {gender, select, female {her} male {him} other {them}} via your own methods',
    askViaButton: 'Request Sponsorship via…',
    infoTitle: 'Your Sponsor acts as your guarantor!',
    infoBody:
      'When a member accepts your Sponsorship request they are vouching for and recommending you personally, as well as becoming responsible for your conduct on the site.',
    success: 'Your Sponsorship request has been sent to {name}',
    emailNotVerifiedTitle: 'You may not yet request Sponsorships from the Member Directory',
    emailNotVerifiedDescription:
      "Please verify your email address, <strong>{email}</strong>, by clicking on the verification link you received via email. If you can't find it, please look in your spam folder.",
    resendVerificationEmail: 'Resend verification email',
  },
});
