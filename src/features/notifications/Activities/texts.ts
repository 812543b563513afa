import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('activitiesScreen', {
  fr: { activities: 'Messagerie', messages: { title: 'Messages' }, notifications: { title: 'Notifications' } },
  en: { activities: 'Messaging', messages: { title: 'Messages' }, notifications: { title: 'Notifications' } },
});
