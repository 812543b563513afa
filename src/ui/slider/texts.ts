import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ControlledSlider', {
  fr: { radius: 'Dans un rayon de', value: 'Valeur', low: 'Minimum', high: 'Maximum' },
  en: { radius: 'Within a radius of', value: 'Value', low: 'Minimum', high: 'Maximum' },
});
