import type { RefObject } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { optionsOf } from '@/core/wireEnum';
import { PRICE_TYPE } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import type { PricePair } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { SelectInputModal, type SelectOption } from '@/forms/select/SelectInputModal';
import { i18n } from '@/i18n/i18n';
import { getCurrencyIcon, preferedCurrency } from '@/i18n/money/currencies';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { TextInputNumberModal } from '../../sheets/TextInputNumberModal';
import { cardInput, CardValue, type CardInputProps } from '../cardInput';
import { cardT } from '../texts';
import { CurrencyModal, formatAmount, PriceModal, PricePerNightModal, SeasonalRatesInfo } from './priceSheets';
import { currencyT, priceTypeText, unitT } from './texts';

export const PriceTypeOptions = optionsOf(PRICE_TYPE, priceTypeText);

// A price may hold a currency alone, which isn't an amount of 0.
const showsPrice = ({ value }: { value?: PricePair | null }) =>
  value?.price ? formatAmount(Number(value.price), value.currency) : null;

/** An amount that is confirmed as it was is sent only if it got lost; one that was refused is judged anew. */
const confirmIn =
  <Value,>(
    { value, errorMessage, onChange }: Omit<CardInputProps<Value>, 'ref'>,
    sheet: RefObject<SheetHandle | null>,
  ) =>
  (next: Value) => {
    if (errorMessage || !isDeepEqual(next, value || undefined)) return onChange(next);
    sheet.current?.close();
    storeAccess.dispatch(ClassifiedCreationSlice.actions.repeatLostSaveRequest());
  };

export const PriceCardInput = cardInput<PricePair, { modalTitle?: string }>({
  renderValue: showsPrice,
  renderSheet: (props, ref) => (
    <PriceModal ref={ref} title={props.modalTitle} value={props.value} onChange={confirmIn(props, ref)} />
  ),
});

/** The `dependency` is the ad's `PRICE_TYPE`. */
export const DefaultPriceCardInput = cardInput<PricePair, { usePricePerNightModal?: boolean }>({
  renderValue: showsPrice,
  renderSheet(props, ref) {
    const { title, value, dependency, usePricePerNightModal } = props;
    const unit = unitT(usePricePerNightModal || dependency === PRICE_TYPE.DAY ? 'perDay' : 'perWeek');
    const sheet = { ref, title, value, unit, onChange: confirmIn(props, ref) };
    return usePricePerNightModal ? <PricePerNightModal {...sheet} /> : <PriceModal {...sheet} forceEuroCurrency />;
  },
});

export const DefaultPriceTypeCardInput = cardInput<PRICE_TYPE, { options: readonly SelectOption<PRICE_TYPE>[] }>({
  renderValue: ({ value }) => (value ? priceTypeText(value) : null),
  renderSheet: ({ title, options, value, onChange }, ref) => (
    <SelectInputModal ref={ref} title={title} options={options} value={value} onChange={onChange} />
  ),
});

export const CurrencyCardInput = cardInput<string>({
  renderValue: ({ value }) => (
    <>
      <CardValue>{value ? getCurrencyIcon(value) : null}</CardValue>
      <SeasonalRatesInfo />
    </>
  ),
  cardProps: ({ value }) => ({
    title: currencyT('title'),
    errorMessage: undefined,
    buttonLabel: cardT(value ? 'edit' : 'add'),
  }),
  renderSheet: (props, ref) => <CurrencyModal {...props} ref={ref} title={currencyT('modalTitle')} />,
});

const ChargesCard = cardInput<number | undefined, { currency: string }>({
  renderValue: ({ value, currency }) => (value ? formatAmount(value, currency) : null),
  renderSheet({ currency, ...props }, ref) {
    const confirm = confirmIn(props, ref);
    return (
      <TextInputNumberModal
        {...props}
        ref={ref}
        isAmount
        unit={getCurrencyIcon(currency)}
        value={props.value ? String(props.value) : ''}
        onChange={(amount) => confirm(amount ? Number(amount) : undefined)}
      />
    );
  },
});

/** In the currency of the rent. */
export function ChargesCardInput(props: CardInputProps<number | undefined>) {
  const currency = useTypedSelector((state) => ClassifiedCreationSelectors.item(state).price?.currency);
  return <ChargesCard {...props} currency={currency || preferedCurrency(i18n.language)} />;
}
