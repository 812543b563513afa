import { ts18n } from '@/i18n/ts18n';

export const boostToastT = ts18n.useTranslations('ClassifiedLargeCardView', {
  fr: {
    boost: {
      error: 'Une erreur est survenue',
      success: '{count, plural, one {Votre Booster a} other {Vos boosters ont}} bien été pris en compte',
    },
  },
  en: {
    boost: {
      error: 'An error has occurred',
      success: '{count, plural, one {Your Bump Up has} other {Your Bump Ups have}} been successfully processed',
    },
  },
});
