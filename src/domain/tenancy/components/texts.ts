/*
 * Holds two separate sets of French and English words. The first is for a banner that invites the
 * tenant to seek recommendations; the second serves the list of relatives, its rows and the letter
 * written to one of them. Names in braces are filled in by the calls to t, so they must be spelled
 * alike in both languages and in those calls.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The button has two wordings, one that invites the tenant to choose among relatives and one that
 * offers to manage.
 */
export const bannerT = ts18n.useTranslations('RecoRezoBanner', {
  fr: {
    title: 'Valorisez votre candidature\u00a0!',
    baseline: 'Sollicitez des recommandations auprès de votre réseau.',
    button: 'Sélectionner parmi vos proches',
    button_with_linked_recommendations: 'Gérer',
    recommendations_title: 'Recommandations',
  },
  en: {
    title: 'Add value to your application!',
    baseline: 'Ask your network for recommendations.',
    button: 'Select from your friends and family',
    button_with_linked_recommendations: 'Manage',
    recommendations_title: 'Recommendations',
  },
});

/**
 * The title_user text is used three times, as the heading of the form, as the label of its field
 * and as the label of the modal: a firstName of Sam gives 'Ask Sam for a recommendation'. The
 * placeholder_tenant_pack text is no hint that vanishes on typing but the starting value of the
 * field, so it is sent as it stands unless the tenant edits it, line breaks included. In it, name
 * is the member who is asked and userName the tenant who signs.
 */
export const t = ts18n.useTranslations('SponsorRecommendationRequest', {
  fr: {
    title: 'Valorisez votre dossier avec des recommandations QVL',
    subtitle:
      'Sollicitez des recommandations auprès de votre réseau pour valoriser votre candidature et maximiser vos chances d’être retenu. Demandez autant de recommandations que vous le souhaitez auprès de vos proches.',
    title_user: 'Demander une recommandation à {firstName}',
    alreadySentRequest: 'Demande envoyée',
    buttons: {
      request: 'Demander',
      send: 'Envoyer',
      cancel: 'Annuler',
    },
    searchPlaceholder: 'Rechercher un membre',
    placeholder_tenant_pack:
      'Bonjour {name},\n\nComme tu es peut être déjà au courant, je suis actuellement à la recherche d’un bien en location. Afin de maximiser mes chances, j’ai besoin de ton aide pour rédiger une recommandation pour attester de ma fiabilité et de mon sérieux auprès des propriétaires.\n\nJe te remercie par avance pour ta précieuse aide,\n{userName}',
    accessibility: {
      request: 'Demander une recommandation à {name}',
    },
  },
  en: {
    title: 'Give your application a boost!',
    subtitle:
      'Ask for recommendations from your network to enhance your application and maximize your chances of being selected. Ask your friends and family for as many recommendations as you like.',
    title_user: 'Ask {firstName} for a recommendation',
    alreadySentRequest: 'Request sent',
    buttons: {
      request: 'Request',
      send: 'Send',
      cancel: 'Cancel',
    },
    searchPlaceholder: 'Search for a member',
    placeholder_tenant_pack:
      "Hello {name},\n\nAs you may already know, I'm currently looking to rent a property. In order to maximize my chances, I need your help to write a recommendation to attest to my reliability and trustworthiness to landlords.\n\nThank you in advance for your help,\n{userName}",
    accessibility: {
      request: 'Request a recommendation from {name}',
    },
  },
});
