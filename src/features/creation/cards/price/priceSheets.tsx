import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { PricePair } from '@/domain/classified/model/records/NewClassified';
import { i18n } from '@/i18n/i18n';
import { CURRENCIES_ENUM, getCurrencyIcon, preferedCurrency } from '@/i18n/money/currencies';
import { centsIfAny, formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { translate } from '@/i18n/translate';
import { IconPrice } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { InfoCard } from '@/ui/card/InfoCard';
import { FiguresInput } from '@/ui/input/FiguresInput';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { SheetForm } from '../../sheets/SheetForm';
import { wholeFiguresOf } from '../../sheets/TextInputNumberModal';
import { Tip } from '../../sheets/Tip';
import { useDraft } from '../../sheets/useDraft';
import { cardT } from '../texts';
import { CurrencyRow } from './CurrencyRow';
import { currencyT, perNightT } from './texts';

const { EUR } = CURRENCIES_ENUM;

export const formatAmount = (amount: number, currency?: string) =>
  formatIntlPrice(amount, i18n.language, currency || EUR, centsIfAny(amount));

interface PriceProps extends Omit<EditSheetProps, 'icon'> {
  value?: PricePair | null;
  onChange(price: PricePair): void;
  /** After the symbol. */
  unit?: string;
}

export function PriceModal({ forceEuroCurrency, ...props }: PriceProps & { forceEuroCurrency?: boolean }) {
  // Decided once: a member who has just moved to euros can still go back.
  const [offersCurrencies] = useState(!forceEuroCurrency || (props.value?.currency || EUR) !== EUR);
  return (
    <AmountSheet
      {...props}
      startingCurrency={forceEuroCurrency ? EUR : preferedCurrency(i18n.language)}
      below={(draft, change) =>
        offersCurrencies && (
          <CurrencyRow value={draft.currency} onChange={(currency) => change({ ...draft, currency })} />
        )
      }
    />
  );
}

export function PricePerNightModal(props: PriceProps) {
  return (
    <AmountSheet
      {...props}
      startingCurrency={EUR}
      maxDigits={5}
      above={<Tip title={perNightT('tip.title')} desc={perNightT('tip.desc')} />}
      below={(draft) => <WeekTotal {...draft} />}
    />
  );
}

function WeekTotal({ price, currency }: PricePair) {
  const [unitPrice, totalPrice] = [1, 7].map((nights) => formatAmount(Number(price) * nights, currency));
  return (
    <View style={styles.weekRoom}>
      {!!price && (
        <Animated.View entering={FadeInDown} exiting={FadeOutDown}>
          <Text size="small" style={styles.week}>
            {perNightT('exampleForSevenDays', { unitPrice, totalPrice })}
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

interface AmountProps extends PriceProps {
  /** While there is no value. */
  startingCurrency: string;
  maxDigits?: number;
  above?: ReactNode;
  below(draft: PricePair, change: (draft: PricePair) => void): ReactNode;
}

const FONT_SIZES = [
  { upTo: 4, figures: 80, unit: 22 },
  { upTo: 5, figures: 64, unit: 20 },
  { upTo: 6, figures: 48, unit: 18 },
  { upTo: Infinity, figures: 40, unit: 16 },
];

function AmountSheet(props: AmountProps) {
  const { ref, value, onChange, unit, startingCurrency, maxDigits, above, below } = props;
  const title = props.title || translate('priceCardInput:default.title');
  const [draft, setDraft, markConfirmed] = useDraft({
    price: value?.price ?? '',
    currency: value?.currency || startingCurrency,
  });
  // The draft keeps its cents, so that a price that is confirmed as it was is the same price.
  const figures = wholeFiguresOf(draft.price);
  const sizes = FONT_SIZES.find(({ upTo }) => figures.length <= upTo)!;
  const symbol = getCurrencyIcon(draft.currency);

  function confirm() {
    markConfirmed();
    onChange(value?.price && isDeepEqual(draft, value) ? value : { ...draft, price: figures || '0' });
  }

  return (
    <AdCreationModal ref={ref} title={title} icon={IconPrice}>
      <SheetForm label={TOUCH.CREATE_AD_CONFIRM_PRICE} onConfirm={confirm}>
        {above}
        <View style={styles.amount}>
          <FiguresInput
            aria-label={title}
            fontSize={sizes.figures}
            placeholder="0"
            placeholderTextColor={COLORS.BLACK}
            maxLength={maxDigits}
            value={figures}
            onChangeText={(text) => setDraft({ ...draft, price: text.replace(/\D/g, '').slice(0, maxDigits) })}
            onSubmitEditing={confirm}
          />
          <Text size={sizes.unit} fontWeight={600} allowFontScaling={false} style={styles.unit}>
            {unit ? `${symbol} ${unit}` : symbol}
          </Text>
        </View>
        {below(draft, setDraft)}
      </SheetForm>
    </AdCreationModal>
  );
}

interface CurrencyProps extends EditSheetProps {
  value?: string | null;
  onChange(currency: string): void;
}

export function CurrencyModal({ title, icon, ref, value, onChange }: CurrencyProps) {
  const [currency, setCurrency, markConfirmed] = useDraft(value || preferedCurrency(i18n.language));

  function confirm() {
    markConfirmed();
    onChange(currency);
  }

  return (
    <AdCreationModal ref={ref} title={title} icon={icon}>
      <SheetForm text={cardT('validate')} label={TOUCH.CREATE_AD_CONFIRM_PRICE} onConfirm={confirm}>
        <CurrencyRow value={currency} onChange={setCurrency} />
        <SeasonalRatesInfo />
      </SheetForm>
    </AdCreationModal>
  );
}

export const SeasonalRatesInfo = () => <InfoCard title={currencyT('title')} text={currencyT('description')} />;

const styles = StyleSheet.create({
  // As high as the largest figures, so that the sheet stays still as they shrink. A unit without room goes under them.
  amount: {
    minHeight: 132,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: METRICS.SPACING_4,
    marginHorizontal: -METRICS.SPACING_20,
  },
  unit: { color: COLORS.BLACK },
  weekRoom: { minHeight: METRICS.GRID_40 },
  week: { lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY },
});
