import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('textInput', { fr: { required: 'obligatoire' }, en: { required: 'mandatory' } });
