import { ts18n } from '@/i18n/ts18n';

export const sponsorCenterT = ts18n.useTranslations('SponsorCenter', {
  fr: {
    title: 'Membres',
    invite: 'Inviter',
    sponsoring: 'Parrainages',
    findSponsor: 'Annuaire',
    invitationtitle: '{currentUserFirstName} vous invite à rejoindre Quorvel',
    invitationmessage: 'Bonjour, voici l’invitation pour me rejoindre sur Quorvel.\n{currentUserFirstName}\n',
  },
  en: {
    title: 'Members',
    invite: 'Invite',
    sponsoring: 'Sponsors',
    findSponsor: 'Member Directory',
    invitationtitle: '{currentUserFirstName} is inviting you to join Quorvel',
    invitationmessage:
      'Hello, here is an invitation to join me on Quorvel. I will vouch for and sponsor you with pleasure!\n{currentUserFirstName},',
  },
});
