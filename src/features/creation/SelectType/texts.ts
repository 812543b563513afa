import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('classifiedSelectTypeScreen', {
  fr: {
    title: 'Démarrez par l’essentiel',
    youAre: 'Vous publiez en tant que',
    about: 'À propos de votre annonce',
    type: 'Type d’annonce',
    selectType: 'Sélectionnez un type',
    sell: 'Je propose l’objet',
    search: 'Je recherche un objet',
    give: 'Je donne gratuitement',
    lend: 'Je prête gratuitement',
    trade: 'J’échange',
    ownerTypeProProfile: 'En sélectionnant professionnel cette annonce sera liée à votre Profil Pro.',
    ownerTypeProProfileMandatory:
      'Pour publier des annonces en tant que professionnel, un Profil Professionnel QVL est obligatoire',
    start: 'Commencer votre annonce',
    knowMore: 'En savoir plus',
  },
  en: {
    title: 'Let’s start with the basics',
    youAre: 'You publish as',
    about: 'About your ad',
    type: 'Type of ad',
    selectType: 'Select a type',
    sell: 'I am offering the item',
    search: "I'm looking for something",
    give: 'I am donating',
    lend: 'I am lending for free',
    trade: 'I am exchanging',
    ownerTypeProProfile: 'By selecting professional, this ad will be linked to your Pro Profile.',
    ownerTypeProProfileMandatory: 'In order to publish a professional ad, you must have a QVL Pro Profile.',
    start: 'Start your ad',
    knowMore: 'Learn more',
  },
});

export const categoryT = ts18n.useTranslations('categoryCardInput', {
  fr: {
    label: 'Catégorie',
    placeholder: 'Sélectionnez une catégorie',
  },
  en: {
    label: 'Category',
    placeholder: 'Select a category',
  },
});

export const proCardT = ts18n.useTranslations('ProProfileMandatoryCard', {
  fr: {
    title: 'Profil Pro',
    description:
      'La création d’un Profil Pro est nécessaire pour poster des annonces professionnelles. Vous pouvez dès à présent créer votre Profil Pro.',
    linkText: 'En savoir plus',
    acceptRequestButtonText: 'Créer votre Profil Pro',
    titleInfo: 'La catégorie «\u00a0Immobilier\u00a0» de Quorvel est la plus dynamique de toutes\u00a0!',
    descriptionInfo:
      'Les annonces professionnelles de vente immobilières sont payantes. Vous pourrez choisir entre un abonnement à l’année ou un paiement à l’unité',
    jobProProfileMandatoryBanner: {
      title: 'Créez votre Profil Pro pour publier votre annonce',
      titleReactivate: 'Réactiver votre Profil Pro pour publier votre annonce',
      description: 'La publication d’annonce d’offre d’emploi est réservée aux professionnels',
      button: 'Créez votre Profil Pro',
      buttonReactivate: 'Réactiver votre Profil Pro',
    },
  },
  en: {
    title: 'Pro Profile',
    description: 'A Pro Profile is necessary to post professional ads. Create your Pro Profile now.',
    linkText: 'Learn more',
    acceptRequestButtonText: 'Create your Pro Profile',
    titleInfo: 'The "Real Estate" category of Quorvel is the most dynamic of all!',
    descriptionInfo:
      'The professional ads in Real Estate sales are paid only. You may choose between a yearly subscription or on a pay-per-ad basis.',
    jobProProfileMandatoryBanner: {
      title: 'Create your Pro Profile to publish your ad',
      titleReactivate: 'Reactivate your Pro Profile to publish your ad',
      description: 'Publishing Job Offers ads is reserved for Pro Profiles',
      button: 'Create my Pro Profile',
      buttonReactivate: 'Reactivate your Pro Profile',
    },
  },
});

export const guestRoomT = ts18n.useTranslations('RealEstatePackInformation', {
  fr: {
    title: '0\u00a0% de commission',
    description:
      'La plupart des services de locations de vacances prennent une commission, souvent entre 5 et 20\u00a0%. \n\nSur Quorvel, pour mettre en ligne votre location de vacances, les frais sont fixes, à partir de 20€/mois. Le calcul est vite fait\u00a0!\n\nCerise sur le gâteau, pour les forfaits annuels, si vous ne trouvez pas de locataire, nous vous remboursons.',
  },
  en: {
    title: '0% Commission fees',
    description:
      'Most rental services take a percentage for service fees, usually between 5% to 20%.\n\nAt Quorvel we have chosen to apply a flat rate, starting at 12€ per month. The math is simple!\n\nThe icing on the cake… we will reimburse our annual subscribers if there are no bookings.',
  },
});

export const tenantPackT = ts18n.useTranslations('TenantPackInfoCard', {
  fr: {
    title: 'Ce type d’annonce est réservé aux Locataires Prioritaires',
    description:
      'La création d’une annonce de recherche de location immobilière est réservée aux membres ayant souscrit au pack Locataire Prioritaire. Celui-ci vous permet d’accéder aux annonces de location longue durée avant tout le monde, pour vous donner la petite longueur d’avance qui fait toute la différence.',
  },
  en: {
    title: 'Paid Ad Category - This type of ad is reserved for Priority Tenants',
    description:
      'The ability to create rental real estate ad searches is reserved for members who have subscribed to the Priority Tenant Pack. The Priority Tenant Pack gives access to long-term rental ads before other members, allowing for a small head start which can make all the difference.',
  },
});

export const vacationT = ts18n.useTranslations('RealEstateVacationInfoCard', {
  fr: {
    title: 'Abonnement location de vacances',
    tagLine: 'Louez en toute sérénité',
    price: {
      taxes: 'TTC',
      after: 'Valable 6 mois',
    },
    bulletPoints: {
      bulletOne: 'Visibilité auprès de tous nos membres',
      bulletTwo: 'L’assurance de locataires Avora',
      bulletThree: 'Garantie «\u00a0100\u00a0%\u00a0succès\u00a0»',
      tooltipThree:
        'Si votre annonce ne recevait malheureusement aucune demande de location, nous nous engageons à vous offrir 6 mois de parution supplémentaire sur demande de votre part.',
    },
  },
  en: {
    title: 'Vacation rental subscription',
    tagLine: 'Rent with complete peace of mind',
    price: {
      taxes: 'Taxes included',
      after: 'Valid for 6 months',
    },
    bulletPoints: {
      bulletOne: 'Visibility to all our members',
      bulletTwo: 'The assurance of trustworthy tenants',
      bulletThree: '"100% Success" guarantee*',
      tooltipThree:
        'Should your ad unfortunately not receive any rental requests, we will refund your subscription upon request.',
    },
  },
});

export const optionsT = ts18n.useTranslations('ProProfileOptionsInfos', {
  fr: {
    unit_job_ad: {
      first_line: '{count, plural, =1 {1 annonce restante} other {# annonces restantes}}',
      second_line:
        '{count, plural, =1 {d’offre d’emploi dans votre forfait} other {d’offres d’emploi dans votre forfait}}',
    },
  },
  en: {
    unit_job_ad: {
      first_line: '{count, plural, =1 {1 job ad remaining} other {# job ads remaining}}',
      second_line: '{count, plural, =1 {in your subscription} other {in your subscription}}',
    },
  },
});
