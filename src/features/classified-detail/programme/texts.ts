import { ts18n } from '@/i18n/ts18n';

export const lotsT = ts18n.useTranslations('RealEstateLotComponent', {
  fr: {
    group_title: '{type}',
    group_min_price: 'à partir de {minPrice}',
    lot_title: 'Appartement {surface}m2',
    get_plan_short_label: 'Plan',
  },
  en: {
    group_title: 'Apartment {type}',
    group_min_price: 'from {minPrice}',
    lot_title: 'Apartment {surface}m2',
    get_plan_short_label: 'Plan',
  },
});

export const brochureT = ts18n.useTranslations('BottomSheetBrochure', {
  fr: {
    subtitle: 'Demander gratuitement la brochure de votre programme',
    email: 'E-mail de contact',
    phone: 'Téléphone de contact',
    getBrochure: 'Recevoir la brochure',
    description:
      'Ces informations, en plus de votre nom et prénom, sont envoyées au promoteur pour lui permettre de vous recontacter.',
    successMessage:
      'Votre demande d’informations a bien été enregistrée. Nous vous recontacterons très prochainement pour vous fournir toutes les informations désirées.',
    back: 'Retour à l’annonce',
  },
  en: {
    subtitle: 'Ask for the free brochure of this development',
    email: 'Contact email',
    phone: 'Contact phone',
    getBrochure: 'Receive brochure',
    description:
      'These details, with your first and last name, are sent to the developer so that they can contact you.',
    successMessage:
      'Your request has been recorded. We will get back to you very soon with all the information that you need.',
    back: 'Back to the ad',
  },
});
