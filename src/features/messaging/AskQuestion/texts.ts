import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('AskQuestionFlow', {
  fr: {
    title: 'Poser une question',
    vacationAvailableIncentive:
      'Génial\u00a0! Cette location est disponible à ces dates, réservez avant qu’il ne soit trop tard.',
    vacationHighDemandIncentive: 'Cette location a de moins en moins de disponibilité, ne tardez pas à réserver\u00a0!',
    advantages: {
      title: 'Réservez vos vacances via\nQuorvel',
      payment: 'Paiement sécurisé',
      support: 'Assistance privilégiée de notre équipe',
      cancellation: 'Annulation jusqu’à 30 jours avant le séjour',
    },
    cta: {
      contactHost: 'Contacter l’hôte',
      book: 'Réserver',
      send: 'Envoyer',
    },
    topics: {
      calendar: 'Disponibilités',
      other: 'Autre',
    },
    fields: {
      topic: {
        label: 'Sujet du message',
      },
      message: {
        label: 'Votre message',
        placeholder:
          'Vous pouvez vous présenter, préciser le motif de votre voyage, qui vous accompagne et poser toute autre question éventuelle.',
        errors: {
          required_error: 'N’oubliez pas d’écrire votre message',
        },
      },
      period: {
        label: 'Sélectionner des dates',
        edit: 'Modifier',
        errors: {
          required_error: 'N’oubliez pas de sélectionner les dates de séjour souhaitées',
        },
      },
    },
    contactBottomSheet: {
      title: 'Sélectionnez le sujet de votre message',
    },
    flash: {
      questionSent: 'Message envoyé au propriétaire',
    },
    alreadyWritten: 'Vous avez déjà écrit à {owner} à ce sujet. Poursuivez l’échange dans votre messagerie.',
    alreadyAskedQuestion:
      'Vous avez déjà posé une question à {owner} au sujet des disponibilités de sa location. Attendez qu’{gender, select, female {elle} male {il} other {il}} vous réponde pour en poser une nouvelle.',
  },
  en: {
    title: 'Ask a question',
    vacationAvailableIncentive: 'Awesome! This rental is available on these dates, so book before it’s too late!',
    vacationHighDemandIncentive: 'This rental is becoming less and less available, so don’t delay in booking!',
    advantages: {
      title: 'Book your holidays with\nQuorvel',
      payment: 'Secure payment',
      support: 'Special assistance from our team',
      cancellation: 'Cancellation up to 30 days before the stay',
    },
    cta: {
      contactHost: 'Contact the host',
      book: 'Book',
      send: 'Send',
    },
    topics: {
      calendar: 'Availabilities',
      other: 'Other',
    },
    fields: {
      topic: {
        label: 'Message subject',
      },
      message: {
        label: 'Your message',
        placeholder:
          'You can introduce yourself, explain why you are travelling, who is accompanying you, and ask any other questions you may have.',
        errors: {
          required_error: 'Don’t forget to write your message',
        },
      },
      period: {
        label: 'Select dates',
        edit: 'Edit',
        errors: {
          required_error: 'Don’t forget to select the dates of your stay',
        },
      },
    },
    contactBottomSheet: {
      title: 'Select the subject of your message',
    },
    flash: {
      questionSent: 'Message sent to host',
    },
    alreadyWritten: 'You’ve already written to {owner} on this subject. Carry on the conversation in your messages.',
    alreadyAskedQuestion:
      'You’ve already asked {owner} a question about their rental availability. Wait for {gender, select, female {her} male {him} other {them}} to reply before asking a new one.',
  },
});
