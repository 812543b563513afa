import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('userClassifiedsScreen', {
  fr: {
    title: {
      mine: 'Vos annonces',
      theirs: 'Annonces de {firstName}',
    },
    empty: 'Pas encore d’annonces',
    emptydesc: 'Vous pourrez gérer, modifier et visualiser vos futures annonces ici',
    createad: 'Créer une nouvelle annonce',
  },
  en: {
    title: {
      mine: 'Your ads',
      theirs: "{firstName}'s ad",
    },
    empty: 'No ads yet',
    emptydesc: 'You can manage, modify, and view your future ads here',
    createad: 'Create a new ad',
  },
});
