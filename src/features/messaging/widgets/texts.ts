import { ts18n } from '@/i18n/ts18n';

/** Of the conversation screen and of all its widgets. */
export const conversationScreenT = ts18n.useTranslations('ConversationScreen', {
  fr: {
    headerTitle: 'Discutez en toute sécurité avec {correspondant} grâce à notre messagerie',
    systemMessage: {
      alreadyReplied: {
        text: 'Avez vous répondu en dehors de notre messagerie',
        actionText: 'Marquer comme répondu',
      },
      answerRequired: {
        text: 'Vous avez demandé une réponse à {correspondant}.',
        actionText: 'Annuler la demande',
      },
      proRealEstateScouting: {
        text: 'Vous recevrez au maximum 3 réponses de professionnels pour votre annonce de vente immobilière. Obligatoirement membres du réseau à titre personnel, ces Pros Avora sont soumis à des obligations supplémentaires pour vous assurer un service de qualité. Participant aux frais de fonctionnement du site, nous vous remercions de leur faire un bon accueil',
      },
      booking: {
        host: {
          action: 'Accepter ou Refuser',
          text: '{hostname} souhaite réserver votre location pour un séjour du {dateFrom} au {dateEnd}',
        },
        tenant: {
          action: 'Voir la demande',
          text: 'Vous avez envoyé une demande de réservation à {hostname} pour un séjour du {dateFrom} au {dateEnd}',
        },
      },
      suggestBooking: {
        host: {
          action: 'Plus d’informations',
          text: 'Pour garantir la location, invitez le locataire à payer en ligne.',
        },
        tenant: {
          action: 'Réserver',
          text: 'Ne laissez pas cette location vous échapper, bloquez les dates dès maintenant.',
        },
      },
      inviteBooking: {
        host: {
          action: 'Inviter à réserver',
          trustText:
            'Nous vous faisons <b>confiance</b>\u00a0! Veillez à faire les <b>réservations sur la plateforme</b> pour soutenir QVL et augmenter la visibilité de votre annonce.',
        },
      },
      inviteBookingSent: {
        host: {
          text: 'Vous avez invité {tenantName} à réserver du {dateFrom} au {dateEnd}. Les dates proposées sont réservées à ce locataire pendant 48h.',
        },
        tenant: {
          action: 'Réserver',
          text: '{hostName} vous invite à réserver sa location du {dateFrom} au {dateEnd}. Les dates proposées vous sont réservées pendant 48h seulement. N’attendez plus\u00a0!',
        },
      },
      inviteExpired: {
        host: {
          action: 'Inviter à réserver',
          text: '{tenantName} n’a pas répondu à votre invitation dans les 48 heures, celle-ci a expiré. Pour garantir la location, envoyez-lui une nouvelle invitation.',
        },
        tenant: {
          action: 'Réserver',
          text: '{hostName} vous a invité à réserver sa location du {dateFrom} au {dateEnd}. Cette invitation a expiré car vous n’avez pas répondu en 48h. Tentez de réserver à nouveau.',
        },
      },
      bookingExpired: {
        tenant: {
          action: 'Réserver',
          text: '{hostName} n’a pas accepté votre demande de réservation du {dateFrom} au {dateEnd} dans les temps, cette dernière est donc expirée. Faites dès maintenant une nouvelle demande de réservation.',
        },
      },
      bookingDeclined: {
        tenant: {
          action: 'Réserver',
          text: '{hostName} a décliné votre demande de réservation du {dateFrom} au {dateEnd}. Faites dès maintenant une nouvelle demande de réservation.',
        },
      },
      linkedRecommendations_tenant: {
        text: '{name} vous a transmis son profil locataire avec {count, plural, one {une recommandation} other {des recommandations}}',
        action: 'Découvrir le profil',
      },
      confirmAvailabilities: {
        text: '{name} s’intéresse à votre location pour un séjour du {dateFrom} au {dateEnd}. Confirmez-vous la disponibilité de ces dates\u00a0?',
        actions: {
          confirm: 'Confirmer',
          unavailable: 'Indisponible',
        },
      },
      tenantProfile: {
        text: 'Pour faciliter votre décision, retrouvez toutes les informations concernant {name} dans son Dossier\u00a0Locataire.',
        action: 'Consulter son dossier',
      },
    },
    tagNew: 'Nouveau',
    userIsTyping: '{name} est en train d’écrire…',
    disabled: {
      title: 'Cette conversation est désactivée',
      content:
        'Afin de garantir votre sécurité, nous effectuons actuellement des vérifications sur ce compte. Celui-ci est donc temporairement désactivé.',
      delete: 'Supprimer la conversation',
    },
    deleteConversationAlert: {
      title: 'Confirmez-vous la suppression de cette conversation\u00a0?',
      cancel: 'Annuler',
      delete: 'Supprimer',
    },
  },
  en: {
    headerTitle: 'Chat securely with {correspondant} through our messaging system',
    systemMessage: {
      alreadyReplied: {
        text: 'Did you respond outside of our messaging system?',
        actionText: 'Mark as responded',
      },
      answerRequired: {
        text: 'You have requested a response from {correspondant}',
        actionText: 'Cancel the request',
      },
      proRealEstateScouting: {
        text: 'You may receive up to a maximum of three messages from professionals regarding your Real Estate ad. These Avora Professionals are required to be members of the network on a personal basis and are subject to additional obligations in order to provide you with quality service. As they contribute to the running costs of the site, we thank you for welcoming them.',
      },
      booking: {
        host: {
          action: 'Accept or Decline',
          text: '{hostname} would like to book your rental from {dateFrom} to {dateEnd}',
        },
        tenant: {
          action: 'View the request',
          text: 'You have sent a booking request to {hostname} for a stay from {dateFrom} to {dateEnd}',
        },
      },
      suggestBooking: {
        host: {
          action: 'More information',
          text: 'Invite the guest to book online in order to guarantee the rental.',
        },
        tenant: {
          action: 'Book online',
          text: "Don't let this rental slip through your fingers. Lock in the dates now.",
        },
      },
      inviteBooking: {
        host: {
          action: 'Request booking',
          trustText:
            'We <b>trust</b> you! Make sure you <b>book on the platform</b> to support QVL and increase the visibility of your rental.',
        },
      },
      inviteBookingSent: {
        host: {
          text: 'You have invited {tenantName} to book your property from {dateFrom} to {dateEnd}. The suggested dates have been reserved for this guest for 48 hours.',
        },
        tenant: {
          action: 'Book',
          text: "{hostName} has invited you to book their property from {dateFrom} to {dateEnd}. These dates have been reserved for you for only 48 hours. Don't wait any longer!",
        },
      },
      inviteExpired: {
        host: {
          action: 'Invite to book',
          text: '{tenantName} did not respond to your invitation within 48 hours, thus it has expired. To guarantee the booking, send them a new invitation.',
        },
        tenant: {
          action: 'Book',
          text: '{hostName} invited you to book their rental from {dateFrom} to {dateEnd}. However, the invitation expired because you did not respond within 48 hours. Try booking again',
        },
      },
      bookingExpired: {
        tenant: {
          action: 'Book',
          text: '{hostName} did not accept your reservation request from {dateFrom} to {dateEnd} in time, so it has expired. Make a new booking request now.',
        },
      },
      bookingDeclined: {
        tenant: {
          action: 'Book',
          text: '{hostName} has declined your booking request from {dateFrom} to {dateEnd}. Make a new booking request now.',
        },
      },
      linkedRecommendations_tenant: {
        text: '{name} has sent you their tenant profile with {count, plural, one {recommendation} other {recommendations}}.',
        action: 'View profile',
      },
      confirmAvailabilities: {
        text: '{name} is interested in your property for a stay from {dateFrom} to {dateEnd}. Can you confirm the availability of these dates?',
        actions: {
          confirm: 'Confirm',
          unavailable: 'Unavailable',
        },
      },
      tenantProfile: {
        text: 'To make your decision easier, find all the information about {name} in their Tenant File.',
        action: 'View their file',
      },
    },
    tagNew: 'New',
    userIsTyping: '{name} is writing…',
    disabled: {
      title: 'This conversation has been deactivated',
      content:
        "The person you've been chatting with is suspicious. For security reasons, we have deactivated this conversation.",
      delete: 'Delete conversation',
    },
    deleteConversationAlert: {
      title: 'Please confirm the deletion of this conversation.',
      cancel: 'Cancel',
      delete: 'Delete',
    },
  },
});

export const conversationWidgetT = ts18n.useTranslations('conversationWidget', {
  fr: { show: 'Afficher', hide: 'Masquer' },
  en: { show: 'Show', hide: 'Hide' },
});
