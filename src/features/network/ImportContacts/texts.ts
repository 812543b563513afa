import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('importContactsScreen', {
  fr: {
    welcome: 'Bienvenue {name}',
    title: 'Demandez à vos proches de vous parrainer\u00a0!',
    displayContacts: 'Afficher vos contacts déjà inscrits',
    importContactsButton: 'Contacts du téléphone',
    safeRequest: {
      title: 'Import des contacts',
      text: 'Nous sommes en train de synchroniser vos contacts temporairement sur nos serveurs le temps de rechercher les personnes que vous connaissez. Rassurez-vous cette liste restera top secrète.',
      cancel: 'Annuler',
      continue: 'Continuer',
    },
    suggestionsTitle: 'Membres trouvés parmi vos contacts',
    showAllSuggestions: 'Tout voir',
    searchBar: {
      title: 'Vous connaissez des proches déjà inscrits sur Quorvel\u00a0?',
      placeholder: 'Rechercher par prénom et nom',
    },
    explanations: {
      title: 'Comment ça marche\u00a0?',
      step1: {
        title: 'Je trouve 3 parrains parmi mes proches.',
        body: 'En les recherchant dans notre annuaire ou en connectant mes carnets de contacts.',
      },
      step2: {
        title: 'J’envoie des demandes de parrainage.',
        body: 'Je peux découvrir l’offre de Quorvel et bientôt échanger avec ses membres.',
      },
      step3: {
        title: 'Je deviens membre\u00a0!',
        body: 'Une fois mes 3 demandes validées, je profite de tous mes nouveaux avantages.',
      },
    },
    needHelp: 'Vous avez besoin d’aide\u00a0?',
    logoutButton: 'Déconnexion',
  },
  en: {
    welcome: 'Welcome {name}',
    title: 'Request your friends and relatives to sponsor you!',
    displayContacts: 'View your already registered contacts',
    importContactsButton: 'Phone contacts',
    safeRequest: {
      title: 'Import contact list',
      text: 'We are synchronizing your contacts and searching for people you know. Rest assured your list will remain top secret.',
      cancel: 'Cancel',
      continue: 'Continue',
    },
    suggestionsTitle: 'Members found among your contacts',
    showAllSuggestions: 'See all',
    searchBar: {
      title: 'Do you know any friends or relatives who are already registered on Quorvel?',
      placeholder: 'Search by first and last name',
    },
    explanations: {
      title: 'How does it work?',
      step1: {
        title: 'Find three Sponsors among my friends and relatives',
        body: 'By searching for them in our Member Directory or by connecting my contact address book.',
      },
      step2: {
        title: 'Send Sponsorship requests.',
        body: 'I can find out what Quorvel has to offer and interact with the members.',
      },
      step3: {
        title: 'Become a member!',
        body: 'Once my three Sponsorship requests have been validated I can take advantage of all the membership benefits.',
      },
    },
    needHelp: 'Do you need help?',
    logoutButton: 'Log out',
  },
});
