import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('listReviewsScreen', {
  fr: {
    title: 'Répondre à l’avis',
    submit: 'Envoyer',
    placeholder: 'Réagissez à l’avis de {name} ou remerciez-{gender, select, female {la} other {le}} simplement.',
    helpText: '50 caractères minimum',
  },
  en: {
    title: 'Reply to review',
    submit: 'Send',
    placeholder: "Respond to {name}'s review, or simply say thank you.",
    helpText: '50 characters minimum',
  },
});
