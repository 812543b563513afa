/*
 * Holds the French and English wording shown when a link fails to open.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('outsideLinks', {
  fr: { failedToOpenLink: 'Nous n’avons pas réussi à ouvrir la page ☹\uFE0F' },
  en: { failedToOpenLink: 'We were unable to open the page' },
});
