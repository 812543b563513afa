import { ts18n } from '@/i18n/ts18n';

/** A holiday rental's ad as a guest reads it. The host's view and the calendar's footer borrow from it. */
export const rentalAdT = ts18n.useTranslations('classifiedDetailScreen', {
  fr: {
    subtitle:
      '{address} · {travelersCount, plural, =1 {# voyageur} other {# voyageurs}} · {roomsCount, plural, =1 {# chambre} other {# chambres}}',
    tags: {
      superhost: {
        tooltip:
          "Véritable gage de confiance, ce badge exclusif est visible par tous les membres et répond à des critères précis, comme la réactivité et les avis laissés sur l’annonce. <a id='superHostPage'>En savoir plus</a>",
      },
      hasDiscount: {
        tooltip: 'Ce propriétaire propose des prix réduits sur son calendrier, profitez-en pour réserver votre séjour',
      },
      advantage: {
        tooltip: 'Avantage pour les membres Quorvel',
      },
    },
    description: {
      title: 'Description',
      showMore: 'Voir toute la description',
      showLess: 'Réduire',
    },
    contactOwner: {
      title: 'L’hôte',
      contact: 'Poser une question',
    },
    address: {
      title: 'Localisation',
      information: 'L’adresse exacte sera disponible après réservation',
    },
    equipments: {
      title: 'Équipements',
      seeMore: 'Voir les autres équipements',
    },
    informations: {
      title: 'Informations',
    },
    services: {
      title: 'Services',
    },
    accessibilities: {
      title: 'Accessibilité',
    },
    advertising: {
      tag: 'Partenaires de QVL',
      tooltip:
        'Quorvel sélectionne des partenaires de qualité. Ils vérifient que vous appartenez au réseau et vous permettent de reconnaître les autres membres Quorvel parmi leurs clients.\n <a id="seePartners">Voir tous les partenaires</a>',
    },
    reviewsSection: {
      title: 'Avis',
      emptyState: {
        canAddReview: {
          vacations: 'Soyez le premier membre à parler de votre séjour chez {firstName}',
        },
        cannotAddReview: {
          vacations: {
            title: 'La location de {firstName} n’a pas encore d’avis',
            body: 'Seuls les membres qui ont déjà loué son logement peuvent laisser un avis.',
          },
        },
      },
      showAllReviewsButton: 'Voir tous les avis',
    },
    faq: {
      title: 'Questions fréquentes',
      booking: {
        question: 'Quelles sont les conditions de réservation\u00a0?',
        answer:
          'Avec le paiement en ligne, rien ne vous est débité tant que le propriétaire n’a pas accepté votre demande. Une fois celle-ci acceptée, 30\u00a0% du montant total de la réservation vous sont débités. Vous réglez les 70\u00a0% restants directement au propriétaire, selon les modalités convenues ensemble.\nPour plus de détails, consultez nos <a id="conditions">conditions particulières</a>.',
      },
      cancellation: {
        question: 'Quelles sont les conditions d’annulation\u00a0?',
        answer:
          'En payant en ligne, vous pouvez annuler jusqu’à 30 jours avant le début du séjour\u00a0: l’acompte versé à la réservation vous est alors remboursé, hors frais de service.\n\nPour en savoir plus, consultez nos <a id="conditions">conditions particulières</a>.',
      },
    },
    others: {
      title: 'Autres',
      cta: 'Signaler cette annonce',
      publishedAt: 'Annonce publiée le {date}',
      registrationNumber: 'Numéro d’enregistrement\u00a0:\u00a0{registrationNumber}',
    },
    noOnlinePayment: {
      text: 'Le paiement en ligne n’est pas disponible sur cette annonce.',
      contact: 'Contacter l’hôte',
    },
    calendar: {
      checkAvailability: 'Vérifier la disponibilité',
    },
    notFound: {
      title: 'Bigre, cette annonce n’est plus en ligne',
      explanation: 'Son propriétaire l’a retirée de notre plateforme',
      subtitle: 'Et maintenant\u00a0?',
      insight: 'Recherchez parmi nos milliers d’annonces et trouvez votre prochain séjour',
      cta: 'Faire une nouvelle recherche',
    },
  },
  en: {
    subtitle:
      '{address} · {travelersCount, plural, =1 {# traveler} other {# travelers}} · {roomsCount, plural, =1 {# room} other {# rooms}}',
    tags: {
      superhost: {
        tooltip:
          "A true mark of trust, this exclusive badge is visible to all members and meets specific criteria such as responsiveness and reviews of the ad. <a id='superHostPage'>Learn more</a>.",
      },
      hasDiscount: {
        tooltip: 'This host is offering reduced prices on his calendar, take advantage of this to book your vacation',
      },
      advantage: {
        tooltip: 'Advantages for Quorvel members',
      },
    },
    description: {
      title: 'Description',
      showMore: 'See full description',
      showLess: 'Show less',
    },
    contactOwner: {
      title: 'The host',
      contact: 'Ask a question',
    },
    address: {
      title: 'Location',
      information: 'The exact address will be available after booking',
    },
    equipments: {
      title: 'Amenities',
      seeMore: 'See other amenities',
    },
    informations: {
      title: 'Information',
    },
    services: {
      title: 'Services offered',
    },
    accessibilities: {
      title: 'Accessibility',
    },
    advertising: {
      tag: 'QVL partners',
      tooltip:
        'Quorvel selects quality partners. They check that you belong to the network, and let you recognize other Quorvel members among their own customers.\n <a id="seePartners">View all partners</a>',
    },
    reviewsSection: {
      title: 'Reviews',
      emptyState: {
        canAddReview: {
          vacations: "Be the first member to tell us about your stay at {firstName}'s property.",
        },
        cannotAddReview: {
          vacations: {
            title: "{firstName}'s rental has no reviews yet",
            body: 'Only members who have already stayed at their property can leave a review.',
          },
        },
      },
      showAllReviewsButton: 'See all reviews',
    },
    faq: {
      title: 'Frequently asked questions',
      booking: {
        question: 'What are the booking conditions?',
        answer:
          'With online payment, nothing is debited until the owner accepts your request. Once it is accepted, you are debited 30% of the total amount of the booking. You pay the remaining 70% directly to the owner, as agreed between you.\nFor more details, please see our <a id="conditions">special conditions</a>.',
      },
      cancellation: {
        question: 'What are the cancellation conditions?',
        answer:
          'When you pay online, you can cancel up to 30 days before the start of your stay: the advance on your booking is then refunded, except the service fees.\n\nTo find out more, please see our <a id="conditions">special conditions</a>.',
      },
    },
    others: {
      title: 'Other',
      cta: 'Report this ad',
      publishedAt: 'Ad published on {date}',
      registrationNumber: 'Registration number:\u00a0{registrationNumber}',
    },
    noOnlinePayment: {
      text: 'Online payment is not available for this listing.',
      contact: 'Contact the host',
    },
    calendar: {
      checkAvailability: 'Check availability',
    },
    notFound: {
      title: 'Gosh, this advert is no longer online',
      explanation: 'Its owner has withdrawn it from our platform',
      subtitle: 'What’s next?',
      insight: 'Search our thousands of ads and find your next stay',
      cta: 'Perform a new search',
    },
  },
});
