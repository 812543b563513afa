import { ts18n } from '@/i18n/ts18n';

export const mapCardT = ts18n.useTranslations('mapCardInput', {
  fr: {
    title: 'Adresse exacte de votre location',
    tooltip: 'Nous n’afficherons qu’un emplacement approximatif de votre location',
    fillPreciseAddress: 'Saisissez une adresse précise',
    infoCard: {
      title: 'Veuillez saisir une adresse précise',
      text: 'Elle doit comporter au minimum la rue, la ville et le code postal (ex\u00a0: 12 rue Oberkampf, 75011 Paris).',
    },
  },
  en: {
    title: 'Exact address of your rental',
    tooltip: 'We will only display an approximate location of your rental',
    fillPreciseAddress: 'Enter a precise address',
    infoCard: {
      title: 'Please enter a precise address',
      text: 'It must include at least the street, the city and the postal code (e.g. 12 Elm Street, WC1X 0BJ London).',
    },
  },
});
