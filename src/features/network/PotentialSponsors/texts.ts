import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('PotentialSponsorsScreen', {
  fr: {
    titleimportcontact: 'Retrouvez vos amis QVL \nvia vos carnets d’adresses',
    titlesuggested: 'Membres qui pourraient vous parrainer',
    suggested: {
      nothingtoshow: 'Ajoutez des contacts pour commencer à voir plus de suggestions',
    },
  },
  en: {
    titleimportcontact: 'Find more contacts',
    titlesuggested: 'Members who could sponsor you',
    suggested: {
      nothingtoshow: 'No Sponsor suggestions available',
    },
  },
});
