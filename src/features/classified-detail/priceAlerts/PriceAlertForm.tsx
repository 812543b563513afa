import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { bottomSheetPriceAlertT as t } from '@/domain/classified/tasks/texts';
import { getCurrencyIcon } from '@/i18n/money/currencies';
import { Keyboard } from '@/platform/input/Keyboard';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { FiguresInput } from '@/ui/input/FiguresInput';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { AlertsHeading } from './AlertsHeading';

const sizeFor = ({ length }: string) => scale(length > 6 ? 48 : length > 3 ? 64 : 96);

function faultOf(price: number, adPrice = Infinity) {
  if (!Number.isFinite(price)) return t('errorNanValue');
  if (price <= 0) return t('errorMinValue');
  return price >= adPrice ? t('errorMaxValue') : undefined;
}

interface Props {
  /** That of the member's alert: the button waits for a change. */
  defaultPrice?: number;
  /** The last one sent, if it didn't get through: it can be sent again as it is. */
  failedPrice?: number;
  isLoading: boolean;
  onSubmit(price: number): void;
}

/** The price at which the member would take the offer, in large figures. */
export function PriceAlertForm({ defaultPrice, failedPrice, isLoading, onSubmit }: Props) {
  const { price: adPrice, currency } = useClassifiedContext().classified ?? {};
  const [typed, setTyped] = useState(failedPrice?.toString());
  const [isChecked, setIsChecked] = useState(false);
  const value = typed ?? defaultPrice?.toString() ?? '';
  const price = parseInt(value, 10);
  const fault = value ? faultOf(price, adPrice) : undefined;

  function submit() {
    if (fault) return setIsChecked(true);
    Keyboard.dismiss();
    if (value && adPrice && !isLoading) onSubmit(price);
  }

  return (
    <BottomSheetBody style={styles.body}>
      <AlertsHeading title={t('title')} />
      <Text size="small" style={styles.description}>
        {t('description')}
      </Text>
      <View style={styles.price}>
        <FiguresInput
          aria-label={t('title')}
          aria-invalid={isChecked && !!fault}
          fontSize={sizeFor(value)}
          placeholder="0"
          placeholderTextColor={COLORS.BLACK}
          value={value}
          onChangeText={(text) => setTyped(text.replace(/\D/g, ''))}
          onSubmitEditing={submit}
          submitBehavior="submit"
          blurOnSubmit={false}
        />
        {!!currency && (
          <Text size="h3" fontWeight={600} style={styles.currency}>
            {getCurrencyIcon(currency)}
          </Text>
        )}
      </View>
      <Text role="alert" size="small" style={styles.fault}>
        {isChecked && fault}
      </Text>
      <FullWidthButton text={t('create')} isLoading={isLoading} isDisabled={!typed || isLoading} onPress={submit} />
    </BottomSheetBody>
  );
}

const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_12 },
  description: { lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_400 },
  // Both keep their height, so that the sheet stays still while figures shrink or a fault is told.
  price: {
    height: scale(124),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_4,
  },
  fault: { minHeight: 20, lineHeight: 20, textAlign: 'center', color: COLORS.ERROR },
  currency: { color: COLORS.BLACK },
});
