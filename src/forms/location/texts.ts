/*
 * Gives the texts that the map receives in the `PRO_EDITION` context, for the radius and its
 * absence.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('locationInput', {
  fr: { interventionZone: 'Zone d’intervention', noExteriorIntervention: 'Pas d’intervention extérieure' },
  en: { interventionZone: 'Area of operation', noExteriorIntervention: 'On-site service only' },
});
