import { ts18n } from '@/i18n/ts18n';

export const shortcutT = ts18n.useTranslations('categoryShortcutView', {
  fr: {
    category: {
      vacations: 'Locations de vacances',
      realestate_rent: 'Locations immobilières',
      realestate_buy: 'Ventes immobilières',
      home_furnitures: 'Mobilier &\nDéco',
      job: 'Offres\nd’emploi',
      babysitting: 'Babysitting au pair & longue durée',
      service_one_time: 'Aides, Services & Prestations',
      clothing: 'Vêtements & Accessoires',
      animals: 'Garde d’animaux & Accessoires',
    },
  },
  en: {
    category: {
      vacations: 'Vacation Rentals',
      realestate_rent: 'Property Rentals',
      realestate_buy: 'Sell Property',
      home_furnitures: 'Furniture & Decoration',
      job: 'Jobs',
      babysitting: 'Babysitting & Childcare',
      service_one_time: 'Help, Services and Benefits',
      clothing: 'Clothing & Accessories',
      animals: 'Pet Sitting & Accessories',
    },
  },
});

export const bannerT = ts18n.useTranslations('HomeBannerCarouselHighlight', {
  fr: { fallback: { alt: 'Vos plus beaux souvenirs sont devant vous - Voir nos locations de vacances' } },
  en: { fallback: { alt: 'Your best memories are in front of you - Discover our vacation rentals' } },
});

export const babysittingT = ts18n.useTranslations('babysittingWidgetView', {
  fr: { title: 'Annuaire des babysitters', availableBabysitters: '1000+ babysitters disponibles ce soir\u00a0!' },
  en: { title: 'Babysitters Directory', availableBabysitters: '1000+ babysitters available tonight!' },
});
