import { ts18n } from '@/i18n/ts18n';

export const advantageT = ts18n.useTranslations('AdvantageCardInput', {
  fr: {
    modalTitle: 'Cette annonce est-elle uniquement publiée sur Quorvel\u00a0?',
    exclusivity: 'Je publie uniquement sur Quorvel',
    discount: 'Non, mais je propose un meilleur prix aux membres Quorvel',
    priority: 'Je donnerai la priorité aux membres Quorvel',
    none: 'Non, pas d’avantage particulier pour les membres Quorvel',
  },
  en: {
    modalTitle: 'Is this ad published only on Quorvel?',
    exclusivity: 'I publish only on Quorvel',
    discount: 'No, but I offer Quorvel members a better price',
    priority: 'I will give priority to Quorvel members',
    none: 'No, there is no particular advantage for Quorvel members',
  },
});

export const canvassingT = ts18n.useTranslations('CanvassingCardInput', {
  fr: {
    enabled: 'J’accepte d’être contacté par des professionnels',
    disabled: 'Je ne souhaite pas être contacté par des professionnels',
    description: 'Des agences et d’autres professionnels pourront vous proposer leurs services pour cette annonce.',
  },
  en: {
    enabled: 'I agree to be contacted by professionals',
    disabled: 'I do not wish to be contacted by professionals',
    description: 'Agencies and other professionals may offer you their services for this ad.',
  },
});

export const roomatesT = ts18n.useTranslations('RoomatesCardInput', {
  fr: { title: 'Colocations possibles\u00a0?', label: 'Autoriser les colocations', labelOk: 'Oui', labelKo: 'Non' },
  en: { title: 'Roommates possible?', label: 'Roommates allowed', labelOk: 'Yes', labelKo: 'No' },
});

export const titleT = ts18n.useTranslations('TitleCardInput', {
  fr: {
    label: 'Titre de votre annonce',
    placeholder: 'Ex\u00a0: Vends maison, 5 chambres, jardin clos',
    tip: {
      title: 'Que doit comporter le titre\u00a0?',
      description:
        'Le titre doit reprendre le type d’annonce (ex\u00a0: vends), la nature de l’article ou de la prestation et les éléments principaux (ex\u00a0: marque, état).',
      example: 'Ex\u00a0: Vends four en très bon état',
    },
  },
  en: {
    label: 'Title of your ad',
    placeholder: 'Ex: Selling a bright house, 5 bedrooms, a fenced garden',
    tip: {
      title: 'What should the title include?',
      description: 'The title must include the type of ad, the status, and the condition of the article. \n',
      example: 'Ex: Selling oven in very good condition',
    },
  },
});

export const visibilityT = ts18n.useTranslations('VisibilityCardInput', {
  fr: {
    public: 'Tous les membres',
    publicDescription: 'L’annonce sera visible par tous les membres Quorvel',
    allButNetwork: 'Tous les membres sauf votre réseau',
    allButNetworkDescription: 'L’annonce sera masquée pour votre réseau Quorvel mais visible des autres membres',
    onlyNetwork: 'Uniquement mon réseau',
    onlyNetworkDescription: 'L’annonce sera visible uniquement par votre réseau Quorvel',
  },
  en: {
    public: 'Public',
    publicDescription: 'This ad will be visible to all Quorvel members',
    allButNetwork: 'All members except your network',
    allButNetworkDescription: 'The ad will be hidden from your personal Quorvel network, but visible to other members',
    onlyNetwork: 'Only my personal network',
    onlyNetworkDescription: 'The ad will only be visible by your Quorvel personal network',
  },
});

export const descriptionT = ts18n.useTranslations('DescriptionCardInput', {
  fr: { placeholder: 'Description', defaultValue: 'Chers Quorvel, ' },
  en: { placeholder: 'Description', defaultValue: 'Dear Quorvel,' },
});

export const furnishedT = ts18n.useTranslations('FurnishedCardInput', {
  fr: { furnishedOn: 'Meublé', furnishedOff: 'Non meublé' },
  en: { furnishedOn: 'Furnished', furnishedOff: 'Unfurnished' },
});

export const minimumStayT = ts18n.useTranslations('DefaultMinimumNightsCardInput', {
  fr: { value: '{count, plural, one {# nuit} other {# nuits}}' },
  en: { value: '{count, plural, one {# night} other {# nights}}' },
});

export const energyT = ts18n.useTranslations('EnergyCardInput', {
  fr: { legend: 'Légende du barème' },
  en: { legend: 'Scale legend' },
});
