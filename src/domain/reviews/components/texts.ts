import { ts18n } from '@/i18n/ts18n';

export const reviewsViewT = ts18n.useTranslations('reviewsView', {
  fr: {
    infoButton: 'En savoir plus sur les avis',
    title: '{count} avis',
    addReviewButton: 'Rédiger un avis',
    infoModal: {
      title: 'Avis authentiques',
      body: 'Nous souhaitons donner confiance aux membres de manière la plus transparente possible grâce aux avis. Ceux-ci sont classés par date du plus récent au plus ancien. Quorvel ne modère que les avis signalés comme étant contraires à ses politiques.',
    },
    readAllReviewsButton: 'Voir tous ses avis',
    failure: 'Les avis n’ont pas pu être chargés.',
  },
  en: {
    infoButton: 'More about reviews',
    title: '{count, plural, one {# review} other {# reviews}}',
    addReviewButton: 'Write a review',
    infoModal: {
      title: 'Genuine reviews',
      body: 'We want to give our members confidence in the most transparent way possible, which is possible due to our reviews. Reviews are sorted by date, from the most recent to the oldest. Quorvel only moderates reviews which have been flagged as being contrary to our policies.',
    },
    readAllReviewsButton: 'See all reviews',
    failure: 'The reviews could not be loaded.',
  },
});

export const cardT = ts18n.useTranslations('reviewCard', {
  fr: {
    optionsButton: 'Options de l’avis de {fullName}',
    showMore: 'Lire la suite',
    reply: 'Répondre',
    yourReply: 'Votre réponse',
    replyFrom: 'Réponse de {name}',
    optionSheet: {
      title: 'Avis de {fullName}',
      reportReview: {
        title: 'Signaler l’avis',
        message:
          'Cher modérateur,\nL’avis suivant me paraît inconvenant parce que\u00a0:\nAutre motif de signalement\n[expliquez nous la raison de votre signalement]\n\nBien cordialement,\n{fullName}\n\nIdentifiant de l’avis (ne pas supprimer)\u00a0:\n{reviewId}',
      },
    },
    hiddenReviewInfo: {
      reason: {
        waitingForYourReview: 'L’avis de {firstName} sera visible lorsque vous aurez rédigé un avis à son sujet.',
        waitingForTheirReview: 'Votre avis sera visible lorsque {firstName} aura rédigé un avis à votre sujet.',
        waitingForModeration: 'Votre avis sera visible lorsqu’il sera validé par un modérateur.',
      },
      askForReviewButton: 'Demander un avis à {firstName}',
      writeBackAReviewButton: 'Rédiger un avis en retour',
    },
  },
  en: {
    optionsButton: "Options for {fullName}'s review",
    showMore: 'Show more',
    reply: 'Respond',
    yourReply: 'Your response',
    replyFrom: "{name}'s response",
    optionSheet: {
      title: "{fullName}'s review",
      reportReview: {
        title: 'Report review',
        message:
          'Dear Moderator,\n\nThe following review seems inappropriate to me because:\nOther reason for reporting\n→ specify the reason ←\n\nKind regards,\n{fullName}\n\nReview ID (do not remove):\n{reviewId}',
      },
    },
    hiddenReviewInfo: {
      reason: {
        waitingForYourReview: "{firstName}'s review will be visible once you have also written a review.",
        waitingForTheirReview: 'Your review will be visible once {firstName} writes a review in return.',
        waitingForModeration: 'Your review will be visible once it has been validated by a moderator.',
      },
      askForReviewButton: 'Ask {firstName} for a review',
      writeBackAReviewButton: 'Write a review in return',
    },
  },
});
