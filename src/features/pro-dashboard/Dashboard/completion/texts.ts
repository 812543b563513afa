import { ts18n } from '@/i18n/ts18n';

export const gaugeT = ts18n.useTranslations('semiCircleProgress', {
  fr: { percentage: '{percentage}\u00a0%\u00a0' },
  en: { percentage: '{percentage}%\u00a0' },
});

export const placeholderT = ts18n.useTranslations('inputCardPlaceHolder', {
  fr: { title: '+ {title}' },
  en: { title: '+ {title}' },
});
