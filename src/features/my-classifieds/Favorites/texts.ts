import { ts18n } from '@/i18n/ts18n';

export const savedAdsT = ts18n.useTranslations('savedAdsScreen', {
  fr: {
    emptytitle: 'Pas encore de favoris',
    emptysubtitle: 'Vous pourrez retrouver vos futures annonces en favoris ici',
    search: 'Rechercher une annonce',
  },
  en: {
    emptytitle: 'No favorites yet',
    emptysubtitle: 'You can find your future favorite ads here',
    search: 'Search for an ad',
  },
});

export const favoritesT = ts18n.useTranslations('favoritesScreen', {
  fr: {
    title: 'Favoris',
    ads: 'Annonces',
    pro: 'Pros',
  },
  en: {
    title: 'Favorites',
    ads: 'Ads',
    pro: 'Pros',
  },
});
