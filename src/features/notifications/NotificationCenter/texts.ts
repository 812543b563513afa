import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('notificationCenterScreen', {
  fr: {
    emptyTitle: 'Aucune notification récente',
    emptyText: 'Vous pouvez retrouver et visualiser vos prochaines notifications ici',
  },
  en: {
    emptyTitle: 'No recent notifications',
    emptyText: 'You can find and view your notifications here',
  },
});
