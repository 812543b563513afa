import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('potentialrefereeslistscreen', {
  fr: {
    title: 'Ils ont demandé votre parrainage',
    emptyList: 'Aucun parrainage en attente',
  },
  en: {
    title: 'People who have requested your Sponsorship',
    emptyList: 'No pending sponsorships',
  },
});
