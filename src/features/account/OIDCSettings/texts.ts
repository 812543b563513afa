/*
 * French and English words for one provider's page; the screen puts the provider's name in place
 * of {provider} in the title and the unlink row.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('securitySettingsScreen', {
  fr: {
    title: 'Compte {provider}',
    unlink: 'Déconnecter votre compte {provider}',
    contacts: 'Carnet de contacts',
    emailAddress: 'Adresse e-mail',
    workInProgress: 'Work in progress',
  },
  en: {
    title: '{provider} Account',
    unlink: 'Unlink your {provider} account',
    contacts: 'Address book',
    emailAddress: 'Email address',
    workInProgress: 'Work in progress',
  },
});
