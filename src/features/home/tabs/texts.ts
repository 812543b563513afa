import { ts18n } from '@/i18n/ts18n';

export const locationFilterT = ts18n.useTranslations('LocationFilter', {
  fr: { km: '{value} km' },
  en: { km: '{value} km' },
});
