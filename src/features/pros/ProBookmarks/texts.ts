/*
 * Gives the bookmarks screen its words through `t`, with the same three keys in French and in
 * English.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileBookmarksScreen', {
  fr: {
    emptySubtitle: 'Pas encore de favoris',
    emptyDesc: 'Vous pourrez retrouver vos futurs professionnels en favoris ici',
    search: 'Rechercher un Pro',
  },
  en: {
    emptySubtitle: 'No favorites yet',
    emptyDesc: 'You can find your favorite professionals here',
    search: 'Search for a Pro',
  },
});
