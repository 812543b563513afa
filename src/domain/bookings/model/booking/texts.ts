import { ts18n } from '@/i18n/ts18n';

/** The labels of the guest's fields. */
export const getTranslation = ts18n.useTranslations('booking', {
  fr: { tenantEmail: 'Adresse mail', tenantFirstname: 'Prénom', tenantLastname: 'Nom', tenantPhoneNumber: 'Téléphone' },
  en: {
    tenantEmail: 'Email',
    tenantFirstname: 'First name',
    tenantLastname: 'Last name',
    tenantPhoneNumber: 'Phone number',
  },
});
