import { ts18n } from '@/i18n/ts18n';

export const bannerT = ts18n.useTranslations('tenantPackBanner', {
  fr: {
    title: 'Répondez aux nouvelles annonces avant tout le monde',
    link: 'Découvrir le Pack Locataire Prioritaire',
    titleActivated: 'Votre Pack Locataire Prioritaire est activé',
    subtitle: 'Vous répondez aux nouvelles annonces avant tout le monde.',
  },
  en: {
    title: 'Answer new ads before everyone else',
    link: 'Discover the Priority Tenant Pack',
    titleActivated: 'Your Priority Tenant Pack is active',
    subtitle: 'You can answer new ads before everyone else.',
  },
});

/** For screen readers. */
export const bellT = ts18n.useTranslations('savedSearchBell', {
  fr: { saved: 'Options de la recherche sauvegardée', waiting: 'Mise à jour de la recherche' },
  en: { saved: 'Saved search options', waiting: 'Updating the search' },
});
