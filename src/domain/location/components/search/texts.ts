import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('locationSearch', {
  fr: {
    remove: 'Supprimer {name}',
    locate: 'Utiliser ma localisation',
    map: 'Carte',
  },
  en: {
    remove: 'Remove {name}',
    locate: 'Use my current location',
    map: 'Map',
  },
});
