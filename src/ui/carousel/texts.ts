/*
 * Supplies the wording of the dots' position, counted from 1.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ScrollIndicator', {
  fr: { position: 'Page {page} sur {size}' },
  en: { position: 'Page {page} of {size}' },
});
