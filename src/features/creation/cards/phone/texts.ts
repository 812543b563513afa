import { ts18n } from '@/i18n/ts18n';

export const phoneCardT = ts18n.useTranslations('PhoneCardInput', {
  fr: {
    proposal: 'Vous pouvez ajouter celui de votre profil\u00a0: {phone}',
    visibilityPlaceholder: 'Affichage du numéro',
    visibilityValueOn: 'Numéro visible sur l’annonce',
    visibilityValueOff: 'Numéro non visible sur l’annonce',
    smsSectionTitle: 'SMS',
    smsNotificationEnabled: 'Recevoir les demandes de réservation par SMS',
  },
  en: {
    proposal: 'You can add the one in your profile: {phone}',
    visibilityPlaceholder: 'Display phone number',
    visibilityValueOn: 'Phone number displayed on your ad',
    visibilityValueOff: 'Phone number not displayed on ad',
    smsSectionTitle: 'SMS',
    smsNotificationEnabled: 'Receive booking requests via SMS',
  },
});

export const phoneSheetT = ts18n.useTranslations('adcreationmodalphone', {
  fr: {
    description: 'Enregistrer le numéro pour vos futures annonces',
    visibility: 'Afficher votre numéro sur l’annonce',
    smsOption: 'Recevoir les demandes de réservation par SMS',
  },
  en: {
    description: 'Save the number for your future ads',
    visibility: 'Show your number on the ad',
    smsOption: 'Receive booking requests via SMS',
  },
});
