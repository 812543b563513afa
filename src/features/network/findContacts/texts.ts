import { ts18n } from '@/i18n/ts18n';

export const cardT = ts18n.useTranslations('google', {
  fr: { syncInProgress: 'Synchronisation en cours' },
  en: { syncInProgress: 'Sync in progress' },
});

export const phoneT = ts18n.useTranslations('addressBook', {
  fr: {
    addressBook: 'Vos contacts téléphone',
    lastSync: 'Dernière synchro',
    lastSyncDate: "d MMM 'à' HH'h'mm",
    contactspermission: {
      title: 'Quorvel souhaite accéder à vos contacts',
      desc: 'Nous sommes en train de synchroniser vos contacts temporairement sur nos serveurs le temps de rechercher les personnes que vous connaissez. Rassurez-vous cette liste restera top secrète.',
      yes: 'Accepter',
      no: 'Plus tard',
      settings: 'Réglages',
    },
  },
  en: {
    addressBook: 'Your telephone contacts',
    lastSync: 'Last sync',
    lastSyncDate: "d MMM 'at' HH:mm",
    contactspermission: {
      title: 'Quorvel would like to access your contacts',
      desc: "We are temporarily synchronizing your contacts on our servers while we search for people you know. Don't worry! Your list will remain top secret.",
      yes: 'Agree',
      no: 'Later',
      settings: 'Settings',
    },
  },
});

export const facebookT = ts18n.useTranslations('facebook', {
  fr: { facebook: 'Vos amis Facebook' },
  en: { facebook: 'Your Facebook friends' },
});

export const inviteT = ts18n.useTranslations('invite', {
  fr: { invite: 'Voir l’annuaire QVL', mailBook: 'Voir d’autres carnets' },
  en: { invite: 'See QVL Member Directory', mailBook: 'Add your contact list' },
});
