import { ts18n } from '@/i18n/ts18n';

export const priceTypeText = ts18n.useTranslations('priceType', {
  fr: { day: 'À la nuit', week: 'À la semaine' },
  en: { day: 'Per night', week: 'Per week' },
});

export const unitT = ts18n.useTranslations('DefaultPriceCardInput', {
  fr: { perDay: ' / nuit', perWeek: ' / semaine' },
  en: { perDay: ' / night', perWeek: ' / week' },
});

export const perNightT = ts18n.useTranslations('pricePerNightModal', {
  fr: {
    tip: {
      title: 'Nos conseils',
      desc: 'Vous pourrez personnaliser votre prix à la nuit selon la saisonnalité dans votre calendrier à la fin de la création d’annonce.',
    },
    exampleForSevenDays: 'Ex\u00a0: total pour une semaine\u00a0: {unitPrice} x 7 nuits = {totalPrice}',
  },
  en: {
    tip: {
      title: 'Our suggestions',
      desc: 'You can customize the seasonal price per night in your calendar at the end of the ad creation process.',
    },
    exampleForSevenDays: 'Ex: total for one week: {unitPrice} x 7 nights = {totalPrice}',
  },
});

export const currencyT = ts18n.useTranslations('CurrencyCardInput', {
  fr: {
    title: 'Vos tarifs et disponibilités',
    modalTitle: 'Tarif / devise',
    description:
      'Vous pourrez remplir vos tarifs saisonniers et disponibilités dans le calendrier après la publication de votre annonce',
  },
  en: {
    title: 'Your prices and availability',
    modalTitle: 'Price / currency',
    description:
      'You will be able to fill in your seasonal rates and availability in the calendar after publishing your ad',
  },
});
