import { ts18n } from '@/i18n/ts18n';

export const leaveT = ts18n.useTranslations('leaveCreationModal', {
  fr: {
    create: {
      title: 'Sauvegarder en brouillon\u00a0?',
      description: 'Vous n’avez pas encore terminé votre annonce. Sauvegardez-la en brouillon et continuez plus tard.',
      cancel: 'Supprimer le brouillon',
    },
    update: {
      title: 'Sauvegarder la modification\u00a0?',
      description: 'Souhaitez-vous sauvegarder les modifications effectuées\u00a0?',
      cancel: 'Quitter sans sauvegarder',
    },
    save: 'Sauvegarder',
  },
  en: {
    create: {
      title: 'Save your ad?',
      description: 'You have not yet finished your ad. Save it as a draft and continue later.',
      cancel: 'Delete the draft',
    },
    update: {
      title: 'Quit editing your ad?',
      description: 'Would you like to save the changes you have made?',
      cancel: 'Quit without saving',
    },
    save: 'Save',
  },
});

export const secureBookingActivatedT = ts18n.useTranslations('bottomSheetSecureBookingActivated', {
  fr: {
    title: 'Vous allez profiter de la réservation en ligne\u00a0!',
    list1:
      'Vous gardez toujours <b>la main sur vos réservations</b>\u00a0: c’est vous qui <b>acceptez</b> ou <b>refusez</b> les demandes des voyageurs',
    list2:
      'Vous pouvez toujours <b>échanger</b> avec vos futurs voyageurs <b>avant d’accepter</b> leur demande de réservation',
    list3: 'Recevez <b>rapidement un paiement de 30\u00a0%</b> du prix total de la location',
    validate: 'J’ai compris',
    howItWorks: 'Comment ça marche\u00a0?',
  },
  en: {
    title: 'You will benefit with online booking!',
    list1:
      "You are always <b> in control of your reservations</b>: you decide whether to <b>accept</b> or <b>decline</b> the guest's requests",
    list2: 'You can always <b>communicate</b> with your future guests <b>before accepting</b> their booking requests',
    list3: 'Get a <b>quick payment of 30\u00a0%</b> of the total rental price',
    validate: 'I understand',
    howItWorks: 'How does it work?',
  },
});
