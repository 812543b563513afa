import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ScoutingScreen', {
  fr: {
    contact: 'Contacter',
    helpTitle:
      '{count, plural, =0 {# Pige Mandat restante} one {# Pige Mandat restante} other {# Piges Mandat restantes}}',
    helpDesc:
      'Votre abonnement vous permet de contacter chaque mois dix particuliers au sujet de leur annonce immobilière. Pour leur confort, une même annonce ne reçoit pas plus de trois messages de professionnels.',
    send: 'Envoyer',
    seeConversation: 'Voir la conversation',
    alreadyWritten: 'Vous avez écrit à {owner} au sujet de cette annonce. Poursuivez l’échange dans votre messagerie.',
    inputTitle: 'Message (Obligatoire)',
    inputPlaceholder:
      'Expliquer au membre pourquoi il devrait faire confiance à votre expertise et vous confier son bien.',
    requiredField: 'Ce champ est obligatoire',
    minLengthError: '30 caractères minimum',
    modalNotEnoughDesc:
      'Il ne vous reste plus de Pige Mandat. Votre abonnement en comprend dix par mois\u00a0: vous pourrez de nouveau contacter des particuliers dès son renouvellement.',
    modalNotEnoughButton: 'Voir mon abonnement et mes options',
    modalTooMuchDesc:
      'Pour le confort de nos membres, nous limitons le nombre de sollicitations de professionnels de l’immobilier. Ce membre a déjà été contacté à 3 reprises, vous ne pouvez donc plus le contacter.',
    modalTooMuchButton: 'Retour à l’annonce',
  },
  en: {
    contact: 'Contact',
    helpTitle:
      '{count, plural, =0 {# remaining solicitations} one {# remaining solicitation} other {# remaining solicitations}}',
    helpDesc:
      'Each month, your subscription lets you contact ten private owners about their real estate ads. For their comfort, an ad receives no more than three messages from professionals.',
    send: 'Send',
    seeConversation: 'See the conversation',
    alreadyWritten: 'You’ve written to {owner} about this ad. Carry on the conversation in your messages.',
    inputTitle: 'Message (Required)',
    inputPlaceholder:
      'Explain to the member why they should have confidence in your expertise and entrust their property to you.',
    requiredField: 'This field is required',
    minLengthError: 'Minimum 30 characters',
    modalNotEnoughDesc:
      'You have no solicitations left. Your subscription includes ten a month: you can contact private owners again as soon as it renews.',
    modalNotEnoughButton: 'View my subscription and options',
    modalTooMuchDesc:
      'For the comfort of our members, we limit the number of solicitations from Real Estate professionals. This member has already been contacted three times and may not be contacted further.',
    modalTooMuchButton: 'Back to ad',
  },
});
