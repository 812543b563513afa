/*
 * Gives the developer menu its French and English words under one namespace; both languages carry
 * the same four keys.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('developerMenuView', {
  fr: {
    title: 'Menu développeur',
    openDeveloperPage: 'Ouvrir les options développeur',
    clearState: 'Nettoyer le state',
    logout: 'Se déconnecter',
  },
  en: {
    title: 'Developer menu',
    openDeveloperPage: 'Open developer page',
    clearState: 'Clear state',
    logout: 'Log out',
  },
});
