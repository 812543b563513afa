import { ts18n } from '@/i18n/ts18n';

export const requestNagT = ts18n.useTranslations('BottomSheetPendingBookingRequestNag', {
  fr: {
    newTitle: '{count, plural, =1 {Nouvelle demande} other {Nouvelles demandes}} de réservation\u00a0!',
    description:
      '{count, plural, =0 {<a>#</a> membres souhaitent} one {<a>#</a> membre souhaite} other {<a>#</a> membres souhaitent}} réserver une de vos locations. Ne passez pas à côté\u00a0!',
    singleDescription: '<a>{name}</a> souhaite réserver votre location. Ne passez pas à côté\u00a0!',
    action: 'Répondre',
  },
  en: {
    newTitle: 'New booking {count, plural, =1 {request} other {requests}}!',
    description:
      "{count, plural, =0 {<a>#</a> members would like to} one {<a>#</a> member would like to} other {<a>#</a> members would like to}} book one of your rentals. Don't miss out!",
    singleDescription: "<a>{name}</a> would like to book your rental. Don't miss out!",
    action: 'Respond',
  },
});

export const inviteNagT = ts18n.useTranslations('BottomSheetPendingBookingInviteNag', {
  fr: {
    title: '{count, plural, =1 {Nouvelle invitation} other {Nouvelles invitations}} à réserver\u00a0!',
    description:
      'Bonne nouvelle, <a>{count} propriétaires</a> vous invitent à réserver leur location. Ne passez pas à côté et réservez dès maintenant\u00a0!',
    singleDescription:
      'Bonne nouvelle, <a>{name}</a> vous invite à réserver sa location à {city} du {dateFrom} au {dateEnd}. Ne passez pas à côté et réservez dès maintenant\u00a0!',
    action: '{count, plural, =1 {Réserver} other {Voir les invitations}}',
  },
  en: {
    title: '{count, plural, =1 {New invitation} other {New invitations}} to book!',
    description: 'Good news, <a>{count} hosts</a> have invited you to book their rental. Don’t miss out and book now!',
    singleDescription:
      'Good news, <a>{name}</a> has invited you to book their property in {city} from {dateFrom} to {dateEnd}. Don’t miss out and book now!',
    action: '{count, plural, =1 {Book} other {See the invitations}}',
  },
});

export const discountT = ts18n.useTranslations('DiscountIncentiveModal', {
  fr: {
    title: 'Augmentez vos chances de\n louer grâce à des réductions\u00a0!',
    incentive:
      'Activez dès maintenant des réductions\n estivales exceptionnelles sur votre annonce <strong>«\u00a0{classifiedTitle}\u00a0»</strong> pour augmenter votre visibilité et vos réservations\u00a0!',
    highlight:
      'Vous avez actuellement {count, plural, one {# nuitée} other {# nuitées}} non\n réservées pour cet été. Ne laissez pas ces opportunités vous échapper\u00a0!',
    discountLabel: 'Appliquer une réduction sur ces dates',
    chipsLabel: '{value}\u00a0%',
    cta: {
      confirm: 'Appliquer depuis le calendrier',
      cancel: 'Non merci',
    },
  },
  en: {
    title: 'Increase your chances of\n renting with discounts!',
    incentive:
      'Activate exceptional summer discounts on your ad now <strong>«\u00a0{classifiedTitle}\u00a0»</strong> to increase your visibility and bookings!',
    highlight:
      'You currently have {count, plural, one {# unreserved night} other {# unreserved nights}} for this summer. Don’t let these opportunities slip through your fingers!',
    discountLabel: 'Apply a discount on these dates',
    chipsLabel: '{value}%',
    cta: {
      confirm: 'Apply from calendar',
      cancel: 'No thanks',
    },
  },
});
