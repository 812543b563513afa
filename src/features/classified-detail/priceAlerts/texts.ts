import { ts18n } from '@/i18n/ts18n';

export const ownerT = ts18n.useTranslations('BottomSheetPriceAlertOwner', {
  fr: {
    title: '{count, plural, one {Alerte de prix} other {Alertes de prix}}',
    // It reads on from the member's name, drawn above it.
    added: 'a ajouté une alerte de {price}',
    contact: 'Contacter',
  },
  en: {
    title: '{count, plural, one {Price alert} other {Price alerts}}',
    added: 'A price alert of {price} has been added',
    contact: 'Contact',
  },
});
