/*
 * Holds the French and English wording for the ad screen and for a row of equipment, as two
 * translators with a namespace each. A component calls a translator with a dotted path:
 * priceTableSection.rent reads "Loyer" in French and "Rent" in English. Both languages carry the
 * same keys, so a key that is added, renamed or removed has to change in both. Names in braces are
 * filled in by the caller and must keep their spelling. Spaces at the ends of fragments, as in
 * realEstateOwner and the parts of with_tenant_pack, belong to the text and keep it apart from its
 * neighbours.
 */
import { ts18n } from '@/i18n/ts18n';

/** The texts of an ad’s screen, by section. The screens of holiday rentals borrow some. */
export const classifiedDetailT = ts18n.useTranslations('classifiedDetailScreen', {
  fr: {
    addressSection: {
      title: 'Adresse',
    },
    agencyNotOkSection: {
      description: 'Ce membre ne souhaite pas être contacté par des professionnels',
    },
    attributesSection: {
      title: '{count, plural, =0 {Caractéristique} one {Caractéristique} other {Caractéristiques}}',
      notFulfilled: 'Non renseigné',
      nbPiecesValue: '{count, plural, =0 {# pièce} one {# pièce} other {# pièces}}',
      nbRoomsValue: '{count, plural, =0 {# chambre} one {# chambre} other {# chambres}}',
      nbSquareMetersValue: '{value} m²',
      furnishedValueOn: 'Meublé',
      furnishedValueOff: 'Non meublé',
      openToRoomatesValueOn: 'Oui',
      openToRoomatesValueOff: 'Non',
    },
    calendarSection: {
      contact: 'Poser une question',
    },
    deleteSection: {
      delete: 'Supprimer l’annonce',
      unpublish: 'Mettre l’annonce hors ligne',
    },
    descriptionSection: {
      title: 'Description',
      realEstateOwner: ' vous propose\u00a0:',
    },
    discussionSection: {
      title: 'Discussion entre QVL',
      buttonText: 'Voir la discussion',
    },
    emptyContent: {
      title: 'L’annonce n’existe plus',
      description: 'Malheureusement l’annonce que vous souhaitiez voir a été archivée.',
      button: 'Retour',
    },
    footer: {
      booklet: 'Recevoir la brochure',
      booster: 'Booster',
      calendar: 'Calendrier',
      contact: 'Contacter',
      edit: 'Modifier mon annonce',
      editShort: 'Modifier',
      highlight: 'Mettre en avant',
      publish: 'Publier mon annonce',
      republish: 'Republier l’annonce',
    },
    guestRoomAskAvailabilitySection: {
      contactOwner: 'Demander la disponibilité et le tarif',
    },
    modals: {
      tenantPackModal: {
        title: 'Envie de répondre maintenant\u00a0?',
        description:
          'Grâce au pack Locataire Prioritaire, répondez aux nouvelles annonces 72h avant tout le monde. Visitez le premier et ne laissez plus aucune annonce vous passer sous le nez.',
        button: 'Découvrir les avantages',
      },
      pauseModal: {
        title: 'Annonce en pause',
        titleNonTenant: 'Annonce en pause',
        description: 'Cette annonce est en pause car son auteur est en train de traiter les messages reçus.',
        descriptionNonTenant: 'Cette annonce est en pause car son auteur est en train de traiter les messages reçus.',
        button: 'Retour à la recherche',
      },
      pendingMemberModal: {
        title: 'Annonce réservée aux membres',
        description:
          'Seuls les membres de Quorvel peuvent consulter les annonces et y répondre. Pour devenir membre, terminez votre inscription et trouvez des parrains. Vos efforts seront vite récompensés\u00a0!',
        button: 'Trouver des parrains',
      },
      contactModal: {
        contactSmsMessage: '\n--\nVotre annonce\u00a0: {classifiedUrl}\nMon Profil Quorvel\u00a0: {userUrl}',
      },
    },
    ownerProfileSection: {
      title: 'Auteur de l’annonce',
    },
    priceTableSection: {
      title: 'Prix',
      rent: 'Loyer',
      charges: 'Montant des charges',
      monthlyPrice: 'Total par mois',
    },
    proProfile: {
      title: 'Nouveau',
      description: 'Les Profils Professionnels sont maintenant disponibles sur Quorvel.',
      knowMore: 'En savoir plus',
    },
    realEstateLotSection: {
      title: 'Les lots disponibles',
    },
    reportSection: {
      report: 'Signaler',
      message:
        'Cher modérateur,\n\nCette annonce me paraît inconvenante parce que [précisez la raison de votre signalement]\n\nBien cordialement,\n{fullName}\n\nLien de l’annonce (ne pas supprimer)\u00a0:\n{url}',
    },
    reviewsSection: {
      emptyState: {
        canAddReview: {
          notVacations: 'Soyez le premier membre à donner votre avis sur l’annonce de {firstName}',
        },
        cannotAddReview: {
          notVacations: {
            title: 'Cette annonce n’a pas encore reçu d’avis',
            body: 'Seuls les membres qui ont déjà eu un échange peuvent se recommander en laissant un avis.',
          },
        },
      },
      showAllReviewsButton: 'Voir tous les avis',
    },
    statisticsSection: {
      views: '{count, plural, =0 {Visite} one {Visite} other {Visites}}',
      messages: '{count, plural, =0 {Message} one {Message} other {Messages}}',
    },
    suggestionsSection: {
      title: 'Ces annonces pourraient vous plaire',
    },
    superhost: {
      tooltip:
        "Véritable gage de confiance, ce badge exclusif est visible par tous les membres et répond à des critères précis, comme la réactivité et les avis laissés sur votre annonce. <a id='superHostPage'>En savoir plus</a>",
    },
    tenantFeeSection: {
      default:
        'Des frais de service de <b>{amount}</b> s’appliquent sur cette location. Le propriétaire demande un dépôt de garantie.',
      landlord_paying:
        'Le propriétaire prend en charge les frais de service de <b>{amount}</b> appliqués à cette location.',
      with_tenant_pack: {
        part_one: 'Après déduction du prix de votre Pack Locataire Prioritaire, des frais de service de ',
        part_two: ' <b>{amount}</b> s’appliquent sur cette location. Le propriétaire demande un dépôt de garantie.',
      },
    },
    titleSection: {
      added: 'Ajouté\u00a0!',
      addToFavorite: 'Ajouter aux favoris',
      priceAlert: 'Alerte de prix',
      pricePerMonth: 'Total / mois',
      pricePerNight: '/ nuit',
      priceStartingAt: 'Dès ',
    },
    warningCard: {
      paymentRequired: 'Votre annonce est en attente de paiement',
      rentalSubscriptionTitle: 'Abonnement location de vacances actif',
      rentalSubscriptionDescription: 'Le prochain renouvellement aura lieu le {date}.',
      rentalSubscriptionLink: 'Plus d’informations',
      tenantInfo:
        'Vous avez accès à cette annonce en avant-première pendant encore {count, plural, =0 {# jour} one {# jour} other {# jours}}',
    },
  },
  en: {
    addressSection: {
      title: 'Address',
    },
    agencyNotOkSection: {
      description: 'This member does not wish to be contacted by professionals',
    },
    attributesSection: {
      title: '{count, plural, =0 {Characteristics} one {Characteristic} other {Characteristics}}',
      notFulfilled: 'No information available',
      nbPiecesValue: '{count, plural, =0 {# rooms} one {# room} other {# rooms}}',
      nbRoomsValue: '{count, plural, =0 {# bedrooms} one {# bedroom} other {# bedrooms}}',
      nbSquareMetersValue: '{value} m²',
      furnishedValueOn: 'Furnished',
      furnishedValueOff: 'Unfurnished',
      openToRoomatesValueOn: 'Yes',
      openToRoomatesValueOff: 'No',
    },
    calendarSection: {
      contact: 'Ask a question',
    },
    deleteSection: {
      delete: 'Delete ad',
      unpublish: 'Archive ad',
    },
    descriptionSection: {
      title: 'Description',
      realEstateOwner: ' you offer:',
    },
    discussionSection: {
      title: 'Discussion between QVL',
      buttonText: 'See the discussion',
    },
    emptyContent: {
      title: 'The ad no longer exists',
      description: 'Unfortunately, the ad you wanted to see has been removed.',
      button: 'Return',
    },
    footer: {
      booklet: 'Receive brochure',
      booster: 'Bump Up',
      calendar: 'Calendar',
      contact: 'Contact',
      edit: 'Edit my ad',
      editShort: 'Edit',
      highlight: 'Highlight ad',
      publish: 'Publish my ad',
      republish: 'Republish ad',
    },
    guestRoomAskAvailabilitySection: {
      contactOwner: 'Request availability and price',
    },
    modals: {
      tenantPackModal: {
        title: 'Would you like to respond now?',
        description:
          "With the Priority Tenant Pack you can respond to new listings 72 hours before other members. Don't let any more ads pass you by!",
        button: 'Discover the Priority Tenant Pack',
      },
      pauseModal: {
        title: 'Ad on hold',
        titleNonTenant: 'Ad on hold',
        description: 'This ad is disabled. Its author is responding to the unanswered messages.',
        descriptionNonTenant: 'This ad is disabled. Its author is responding to the unanswered messages.',
        button: 'Back to results',
      },
      pendingMemberModal: {
        title: 'Ad reserved for members',
        description:
          'Only Quorvel members can view and respond to ads. To become a member, finish your registration and find sponsors. Your efforts will soon be rewarded!',
        button: 'Find Sponsors',
      },
      contactModal: {
        contactSmsMessage: '\n--\nYour ad: {classifiedUrl}\nMy Quorvel profile: {userUrl}',
      },
    },
    ownerProfileSection: {
      title: 'Author of ad',
    },
    priceTableSection: {
      title: 'Price',
      rent: 'Rent',
      charges: 'Amount of charges',
      monthlyPrice: 'Total per month',
    },
    proProfile: {
      title: 'New',
      description: 'Pro Profiles are now available on Quorvel.',
      knowMore: 'Learn more',
    },
    realEstateLotSection: {
      title: 'Available lots',
    },
    reportSection: {
      report: 'Report',
      message:
        'Dear Moderator,\n\nThis ad seems inappropriate to me because → specify the reason ←\n\nKind regards,\n{fullName}\n\nAd link (do not remove):\n{url}',
    },
    reviewsSection: {
      emptyState: {
        canAddReview: {
          notVacations: 'Be the first to write a review for {firstName}',
        },
        cannotAddReview: {
          notVacations: {
            title: '{firstName} has no recommendations yet',
            body: 'Only members who have already had an interaction can recommend each other by leaving a review.',
          },
        },
      },
      showAllReviewsButton: 'See all reviews',
    },
    statisticsSection: {
      views: '{count, plural, =0 {View} one {View} other {Views}}',
      messages: '{count, plural, =0 {Messages} one {Message} other {Messages}}',
    },
    suggestionsSection: {
      title: 'These ads might interest you',
    },
    superhost: {
      tooltip:
        "A true mark of trust, this exclusive badge is visible to all members and meets specific criteria such as responsiveness and reviews of your ad. <a id='superHostPage'>Learn more</a>.",
    },
    tenantFeeSection: {
      default:
        'A service charge of <b>{amount}</b> will be applied on this rental. The owner requires a security deposit.',
      landlord_paying: 'The owner pays the <b>{amount}</b> service charge applied to this rental.',
      with_tenant_pack: {
        part_one: 'After deducting the price of your Priority Tenant Pack, a service charge of ',
        part_two: ' <b>{amount}</b> will apply on this rental. The owner requires a security deposit.',
      },
    },
    titleSection: {
      added: 'Added!',
      addToFavorite: 'Add to favorites',
      priceAlert: 'Price alert',
      pricePerMonth: 'Total / month',
      pricePerNight: '/ night',
      priceStartingAt: 'Starting at',
    },
    warningCard: {
      paymentRequired: 'You ad is pending payment',
      rentalSubscriptionTitle: 'Active Vacation Rental Subscription',
      rentalSubscriptionDescription: 'The next renewal date is {date}.',
      rentalSubscriptionLink: 'More information',
      tenantInfo:
        'You have early access to this ad for the next {count, plural, =0 {# days} one {# day} other {# days}}',
    },
  },
});

/**
 * Plurals follow the ICU message syntax: # is replaced by the count, and an exact =0 is tried
 * before the plural categories. A count of 1 gives "+1 other amenity" and 3 gives "+3 other
 * amenities". Zero differs by language: French takes the singular, "+0 autre équipement", and
 * English the plural, "+0 other amenities". In English the category "one" doesn't cover 0, so
 * without its =0 branch the count would fall to "other"; in French 0 belongs to "one".
 */
export const equipmentsRowT = ts18n.useTranslations('rowAttributesEquipments', {
  fr: {
    more: '{count, plural, =0 {+# autre équipement} one {+# autre équipement} other {+# autres équipements}}',
  },
  en: {
    more: '{count, plural, =0 {+# other amenities} one {+# other amenity} other {+# other amenities}}',
  },
});
