import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('sheet', { fr: { close: 'Fermer' }, en: { close: 'Close' } });
