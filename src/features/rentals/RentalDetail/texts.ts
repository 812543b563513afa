/*
 * Holds the French and English words of the rental page's header and of its services grid.
 */
import { ts18n } from '@/i18n/ts18n';

/** The spoken name of the header's icon. */
export const headerT = ts18n.useTranslations('TenantHeader', {
  fr: { share: 'Partager l’annonce' },
  en: { share: 'Share the ad' },
});

/**
 * The keys under `names` must match those of `serviceConfigs`, because the grid builds
 * `names.<service>` from them. `values.yes` answers for a flag that is set, and
 * `values.unavailable` fills any cell without a value. Both languages carry the same keys.
 */
export const servicesT = ts18n.useTranslations('Services', {
  fr: {
    names: {
      arrivalTime: 'Heure d’arrivée',
      departureTime: 'Heure de départ',
      petsAllowed: 'Animaux acceptés',
      residenceType: 'Type de bien',
      cleaning: 'Ménage inclus',
      bedding: 'Draps inclus',
      towels: 'Serviettes incluses',
      pmrAccess: 'Accès PMR',
      freeParking: 'Parking gratuit',
    },
    values: { yes: 'Oui', unavailable: 'Non renseigné' },
  },
  en: {
    names: {
      arrivalTime: 'Check-in time',
      departureTime: 'Check-out time',
      petsAllowed: 'Pets authorized',
      residenceType: 'Property type',
      cleaning: 'Cleaning included',
      bedding: 'Linens',
      towels: 'Bath towels',
      pmrAccess: 'Reduced mobility accessible',
      freeParking: 'Free parking',
    },
    values: { yes: 'Yes', unavailable: 'Not specified' },
  },
});
