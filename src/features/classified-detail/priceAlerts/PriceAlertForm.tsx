import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bottomSheetPriceAlertT as t } from '@/domain/classified/tasks/texts';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { getCurrencyIcon } from '@/i18n/money/currencies';
import { Keyboard } from '@/platform/input/Keyboard';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { FiguresInput } from '@/ui/input/FiguresInput';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { AlertsHeading } from './AlertsHeading';

const fontSizeFor = ({ length }: string) => scale(length > 6 ? 48 : length > 3 ? 64 : 96);

function priceErrorOf(price: number, adPrice = Infinity) {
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
  const [typedPrice, setTypedPrice] = useState(failedPrice?.toString());
  const [isErrorShown, setIsErrorShown] = useState(false);
  const value = typedPrice ?? defaultPrice?.toString() ?? '';
  const price = parseInt(value, 10);
  const priceError = value ? priceErrorOf(price, adPrice) : undefined;

  function submit() {
    if (priceError) return setIsErrorShown(true);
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
          aria-invalid={isErrorShown && !!priceError}
          fontSize={fontSizeFor(value)}
          placeholder="0"
          placeholderTextColor={COLORS.BLACK}
          value={value}
          onChangeText={(text) => setTypedPrice(text.replace(/\D/g, ''))}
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
        {isErrorShown && priceError}
      </Text>
      <FullWidthButton
        text={t('create')}
        isLoading={isLoading}
        isDisabled={!typedPrice || isLoading}
        onPress={submit}
      />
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
