/*
 * Supplies the accessible label of the profile's map picture in French and English.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileLocation', {
  fr: { enlarge: 'Agrandir la carte' },
  en: { enlarge: 'Enlarge the map' },
});
