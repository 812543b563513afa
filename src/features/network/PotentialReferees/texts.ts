import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('PotentialRefereesScreen', {
  fr: {
    titlereceived: 'Ils ont demandé votre parrainage',
    showMoreAction: {
      showMore: 'Afficher plus de parrainages',
    },
    invite: 'Inviter un proche',
    titleimportcontact: 'Retrouvez vos amis QVL \nvia vos carnets d’adresses',
    titlesuggested: 'Vous connaissez peut-être\u00a0?',
    suggested: {
      nothingtoshow: 'Ajoutez des contacts pour commencer à voir plus de suggestions',
    },
  },
  en: {
    titlereceived: 'People who have requested your Sponsorship',
    showMoreAction: {
      showMore: 'See more Sponsors',
    },
    invite: 'Invite a friend or family member',
    titleimportcontact: 'Find more contacts',
    titlesuggested: 'Members you could sponsor',
    suggested: {
      nothingtoshow: 'Add contacts to start seeing more suggestions',
    },
  },
});
