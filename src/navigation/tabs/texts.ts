import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('menuScreen', {
  fr: { explorer: 'Explorer', invitations: 'Membres', publish: 'Publier', messages: 'Messages', profil: 'Profil' },
  en: { explorer: 'Explore', invitations: 'Members', publish: 'Publish', messages: 'Messages', profil: 'Profile' },
});
