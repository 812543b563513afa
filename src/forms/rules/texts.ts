import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('birthdate', {
  fr: {
    error: {
      invalid: 'Cette date ne semble pas valide.',
      tooYoung: 'Vous devez avoir au moins 15 ans pour utiliser Quorvel.',
      tooOld: 'hmmm, plus de 120 ans\u00a0? C’est peu probable…',
    },
  },
  en: {
    error: {
      invalid: 'This date seems invalid.',
      tooYoung: 'You must be at least 15 years old to use Quorvel.',
      tooOld: "hmmm, over 120 years old? It's unlikely…",
    },
  },
});
