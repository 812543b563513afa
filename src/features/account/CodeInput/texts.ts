import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('codeInput', {
  fr: { label: 'Code de vérification' },
  en: { label: 'Verification code' },
});
