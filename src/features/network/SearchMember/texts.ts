import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('searchMemberScreen', {
  fr: {
    placeholder: 'Recherche par nom, prénom',
    initialstatetitle: 'Recherchez un membre',
    initialstatetext: 'Vous pouvez rechercher par nom, prénom.',
    noresulttitle: 'Aucun résultat',
    nomemberfound:
      'Aucun membre n’est encore inscrit avec ce nom. Veuillez essayer un autre orthographe ou invitez-le à rejoindre le réseau\u00a0!',
    inviteaction: 'Invitez un proche',
    refinethekeyword: 'Veuillez affiner vos critères de recherche pour avoir des résultats plus pertinents',
    inviteModalTitle: 'Inviter un proche sur Quorvel\u00a0!',
    copyclipboardtext: 'Copier votre lien de parrainage',
    pendingMember: {
      directoryTitle: 'Consultez l’annuaire de Quorvel',
      directorySubtitle:
        'Vous pouvez faire jusqu’à {nbRequests} demandes de parrainage depuis l’annuaire. N’en abusez pas car seuls vos proches peuvent les accepter.',
    },
    motivatedRequestInfoCard: {
      title: 'Vous avez déjà demandé 5 membres depuis l’annuaire.',
      text: 'Vous pouvez toujours solliciter le parrainage d’un proche.',
      linkText: 'Voir les suggestions',
    },
  },
  en: {
    placeholder: 'Search by last name, first name, or city',
    initialstatetitle: 'Search for a member',
    initialstatetext: 'You can search by last name, first name, email, or city.',
    noresulttitle: 'No results',
    nomemberfound:
      'There is no member registered with this name yet. Please try another spelling or invite them to join the community!',
    inviteaction: 'Invite a friend or family member',
    refinethekeyword: 'Please refine your search criteria to have more relevant results',
    inviteModalTitle: 'Invite a friend or family member to Quorvel!',
    copyclipboardtext: 'Copy your Sponsorship link',
    pendingMember: {
      directoryTitle: 'Consult the Quorvel Member Directory',
      directorySubtitle:
        'You may submit up to {nbRequests} Sponsorship requests from the Member Directory. Do not overuse it because only your friends and relatives can accept your requests.',
    },
    motivatedRequestInfoCard: {
      title: 'You have already requested Sponsorship from five members from the Member Directory.',
      text: 'You can always ask your friends or family to sponsor you.',
      linkText: 'See suggestions',
    },
  },
});
