import { ts18n } from '@/i18n/ts18n';

/** Shared by all the cards of an ad's fields. */
export const cardT = ts18n.useTranslations('card', {
  fr: { add: 'Ajouter', edit: 'Modifier', notFulfilled: 'Non renseigné', validate: 'Valider' },
  en: { add: 'Add', edit: 'Edit', notFulfilled: 'Not filled in', validate: 'Confirm' },
});

export const toggleT = ts18n.useTranslations('GenericToggleCardInput', {
  fr: { labelOk: 'Oui', labelKo: 'Non' },
  en: { labelOk: 'Yes', labelKo: 'No' },
});

export const rentalContractTypeText = ts18n.useTranslations('RentalContractType', {
  fr: {
    furnished_lease: 'Bail meublé',
    unfurnished_lease: 'Bail non-meublé',
    mobility_lease: 'Bail mobilité',
    sublease: 'Sous-location',
    other: 'Autre',
  },
  en: {
    furnished_lease: 'Furnished lease',
    unfurnished_lease: 'Unfurnished lease',
    mobility_lease: 'Mobility lease',
    sublease: 'Sublease',
    other: 'Other',
  },
});
