import { StyleSheet, View } from 'react-native';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { InputMessage } from '@/forms/text/InputMessage';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FiguresInput } from '@/ui/input/FiguresInput';
import type { EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { CheckedSheet } from './CheckedSheet';
import { SheetForm } from './SheetForm';

interface Props extends EditSheetProps {
  /** Digits, or the empty text. */
  value: string;
  onChange(digits: string): void;
  unit?: string;
  /** An amount of money: its cents don't show, and stay until another one is typed. */
  isAmount?: boolean;
  /** In place of the field's. */
  rules?: RuleSet;
}

// Any longer, and a number no longer holds what was typed.
const MAX_DIGITS = 15;

const digitsOf = (text: string) => text.replace(/\D/g, '').slice(0, MAX_DIGITS);
/** What a sheet that knows only digits can show of an amount. */
export const wholeFiguresOf = (amount: string) => amount.replace(/\D.*/, '');
const fontSizeFor = ({ length }: string) => scale(length <= 5 ? 96 : length <= 8 ? 64 : 48);

/** A whole number in large figures, which shrink as it grows. */
export function TextInputNumberModal({ title, icon, ref, value, onChange, unit, isAmount, rules }: Props) {
  const figuresOf = isAmount ? wholeFiguresOf : String;
  return (
    <CheckedSheet ref={ref} title={title} icon={icon} value={value} rules={rules} onConfirm={onChange}>
      {(entry) => (
        <SheetForm label={TOUCH.CREATE_AD_CONFIRM_PRICE} onConfirm={entry.confirm}>
          <View style={styles.area}>
            <View style={styles.row}>
              <FiguresInput
                aria-label={title}
                aria-invalid={entry.hasError}
                fontSize={fontSizeFor(figuresOf(entry.value))}
                placeholder="0"
                placeholderTextColor={COLORS.BLACK}
                value={figuresOf(entry.value)}
                onChangeText={(text) => entry.change(digitsOf(text))}
                onBlur={entry.check}
                onSubmitEditing={entry.confirm}
                // The keyboard stays for an entry that is refused. A browser only knows the older prop.
                submitBehavior="submit"
                blurOnSubmit={false}
              />
              {!!unit && (
                <Text size="h3" fontWeight={600} allowFontScaling={false} style={styles.unit}>
                  {unit}
                </Text>
              )}
            </View>
            <View style={styles.messageRoom}>
              <InputMessage text={entry.errorMessage} style={styles.message} />
            </View>
          </View>
        </SheetForm>
      )}
    </CheckedSheet>
  );
}

const { SPACING_4, SPACING_20, GRID_24 } = METRICS;

const styles = StyleSheet.create({
  area: { minHeight: 180, justifyContent: 'center' },
  // Five large figures and a unit need the sheet's margins too.
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: SPACING_4,
    marginHorizontal: -SPACING_20,
  },
  unit: { color: COLORS.BLACK },
  messageRoom: { minHeight: GRID_24 },
  message: { textAlign: 'center' },
});
