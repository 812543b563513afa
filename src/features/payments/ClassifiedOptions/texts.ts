import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('optionsModal', {
  fr: { success: 'Votre achat d’options a bien été enregistré' },
  en: { success: 'Your purchase of options has been recorded' },
});
