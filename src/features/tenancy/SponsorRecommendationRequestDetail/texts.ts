/*
 * Holds the French and English wording shared by the recommendation form and the thanks that
 * replace it. The title serves both: as the form's screen title and as the heading above the
 * thanks.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The tenant's first name goes in as name everywhere except yourRecommendationVisibility, which
 * expects firstName; callers have to follow each spelling. The b tags in infoCard.title depend on
 * RichText, whereas the other texts carry no markup.
 */
export const t = ts18n.useTranslations('sponsorRecommendationRequestDetail', {
  fr: {
    title: 'Aidez {name} dans sa recherche de logement',
    description: 'En tant que parrain, votre témoignage sera un atout majeur pour son dossier.',
    yourRecommendationTitle: 'Votre recommandation',
    yourRecommendationVisibility: 'Votre recommandation ne sera visible que par {firstName} et le recruteur.',
    infoCard: {
      title: '<b>Mettez l’accent sur les qualités humaines</b>, par exemple\u00a0: l’empathie, l’esprit d’équipe…',
    },
    minCharHelpText: '{number} caractères minimum',
    placeholder: 'Décrivez les qualités humaines de {name}',
    button: 'Envoyer',
    success_button: 'Fermer',
    message: {
      success: 'Merci pour votre recommandation',
    },
    accessibility: {
      visibility: 'Qui verra votre recommandation\u00a0?',
    },
  },
  en: {
    title: 'Help {name} with their rental search',
    description: 'As a sponsor, your recommendation could be decisive for their file.',
    yourRecommendationTitle: 'Your recommendation',
    yourRecommendationVisibility: 'Your recommendation will only be visible to {firstName} and the recruiter.',
    infoCard: {
      title: '<b>Emphasize human qualities</b>, for example: empathy, team spirit…',
    },
    minCharHelpText: '{number} characters minimum',
    placeholder: "Describe {name}'s qualities",
    button: 'Send',
    success_button: 'Close',
    message: {
      success: 'Thank you for your recommendation',
    },
    accessibility: {
      visibility: 'Who will see your recommendation?',
    },
  },
});
