/*
 * Holds the French and English words of the pack sheet under the same keys and placeholders, with
 * a non-breaking space that keeps the French “HT” on the line of its price.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('BottomSheetBuyBooster', {
  fr: {
    title: 'Choisissez votre pack Boosters',
    subtitle: 'Faites remonter vos publications en haut de la liste des résultats',
    boosters: { title: 'Boosters', unitPrice: '{value}\u00a0HT chacun' },
    order: 'Commander {amount} pour {price}\u00a0HT',
    cancel: 'Annuler',
  },
  en: {
    title: 'Choose your Bump Up Pack',
    subtitle: 'Boost your ads to the top of the results list',
    boosters: { title: 'Bump Ups', unitPrice: '{value} each, plus tax' },
    order: 'Order {amount} for {price}, plus tax',
    cancel: 'Cancel',
  },
});
