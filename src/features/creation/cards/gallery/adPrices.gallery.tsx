import { rules } from '@/forms/rules/rules';
import { translate } from '@/i18n/translate';
import { IconPrice } from '@/theme/icons/icons';
import * as prices from '../price/priceCardInputs';
import { CardSamples, sample } from './CardSamples';

const SAMPLES = [
  sample('price', prices.PriceCardInput, {
    filled: { price: '1450', currency: 'CHF' },
    rules: rules.ClassifiedCreationPriceRequired,
    props: () => ({
      title: translate('priceCardInput:mensual.title'),
      modalTitle: translate('priceCardInput:mensual.modalTitle'),
    }),
  }),
  sample('rentalCharge', prices.ChargesCardInput, { filled: 120 }),
  sample('defaultPriceType', prices.DefaultPriceTypeCardInput, {
    filled: 'day',
    rules: rules.ClassifiedCreationDefaultPriceTypeRequired,
    props: () => ({ options: prices.PriceTypeOptions }),
  }),
  sample('defaultPrice', prices.DefaultPriceCardInput, {
    filled: { price: '140', currency: 'EUR' },
    rules: rules.ClassifiedCreationDefaultPriceRequired,
    dependsOn: 'defaultPriceType',
  }),
  // Under another name, since a form holds one value for each.
  sample('nbGuests', prices.DefaultPriceCardInput, {
    filled: { price: '80', currency: 'EUR' },
    rules: rules.ClassifiedCreationDefaultPriceRequired,
    props: () => ({
      title: translate('priceCardInput:night.title'),
      icon: IconPrice,
      dependency: 'day',
      usePricePerNightModal: true,
    }),
  }),
  sample('currency', prices.CurrencyCardInput, { filled: 'GBP', rules: rules.ClassifiedCreationCurrency }),
];

export default function AdPricesGallery() {
  return <CardSamples title="Prices of an ad" samples={SAMPLES} />;
}
