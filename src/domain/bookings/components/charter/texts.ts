/*
 * Holds the French and English wording of the host charter: a title, three subtitles of which one
 * is shown, and two pages of commitments. The sheet builds some keys from the page's name, so
 * page1 and page2 must keep the same names for their title and three bullet points. Only page2 has
 * a text for going back.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('hostCharterBottomSheet', {
  fr: {
    title: 'Charte des Hôtes Avora',
    subtitle:
      'En publiant votre annonce sur Quorvel, vous vous engagez à respecter nos règles qui garantissent à tous la meilleure expérience possible.',
    closeRenewalSubtitle:
      'Dans le cadre de votre prochain renouvellement le {renewalDate}, vous vous engagez à respecter nos règles qui garantissent à tous la meilleure expérience possible.',
    notCloseRenewalSubtitle:
      'Depuis votre dernier renouvellement, vous vous engagez à respecter nos règles qui garantissent à tous la meilleure expérience possible.',
    page1: {
      title: 'En tant qu’Hôte Avora, vous vous engagez à\u00a0:',
      bulletPoint1: 'Répondre à chaque demande avec courtoisie, même pour la décliner.',
      bulletPoint2: 'Maintenir vos tarifs et votre calendrier à jour pour le confort de tous.',
      bulletPoint3: 'Utiliser le paiement en ligne via Quorvel.',
      button: 'Suivant',
    },
    page2: {
      title: 'L’équipe Quorvel vous garantit\u00a0:',
      bulletPoint1: 'Des locataires fiables, recommandés et respectueux.',
      bulletPoint2: 'La liberté du choix de vos locataires, parce que chez vous… c’est chez vous\u00a0!',
      bulletPoint3: 'Un accompagnement dédié par l’équipe d’assistance quels que soient vos besoins.',
      button: 'J’ai compris',
      backButton: 'Précédent',
    },
  },
  en: {
    title: 'Avora Host Charter',
    subtitle: 'By publishing your ad on Quorvel, you agree to respect the Avora Host Charter.',
    closeRenewalSubtitle:
      'As part of your next renewal on {renewalDate}, you agree to abide by our rules to ensure the best possible experience for everyone.',
    notCloseRenewalSubtitle:
      'Since your last renewal, you have agreed to abide by our rules, which guarantee the best possible experience for everyone.',
    page1: {
      title: 'As a host, I agree to:',
      bulletPoint1: 'Be respectful and respond to every request, even if it means declining it.',
      bulletPoint2: 'Offer members a pleasant experience with up-to-date rates and availability',
      bulletPoint3: 'Make reservations on the Quorvel platform.',
      button: 'Next',
    },
    page2: {
      title: 'For our part, we are committed to:',
      bulletPoint1: 'Having only trustworthy tenants on the platform.',
      bulletPoint2: 'Letting you choose your tenants, because your home… is your home!',
      bulletPoint3: 'Always having our support team available to you, whatever your needs.',
      button: 'I understand',
      backButton: 'Previous',
    },
  },
});
