import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextEntry, type TextEntryProps } from '@/forms/text/TextEntry';
import { announce } from '@/platform/input/announce';
import { getFontWeight } from '@/theme/getFontWeight';
import type { IconProps } from '@/theme/icons/icon';
import { IconLess, IconPlus, IconWarningTriangleOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { stepperT } from '@/ui/input/texts';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { TouchableView } from '@/ui/touch/TouchableView';

const { SPACING_4, SPACING_8, SPACING_12, SPACING_16, GRID_20, GRID_40 } = METRICS;

interface FieldProps {
  label: string;
  icon: ComponentType<IconProps>;
  hintText: string;
  errorMessage?: string;
  renderInputComponent(state: { hasError: boolean; 'aria-label': string }): ReactNode;
}

/** A label, an input, and under it the hint or what is wrong. */
export function InlineFormField({ label, icon: Icon, hintText, errorMessage, renderInputComponent }: FieldProps) {
  useAnnouncement(errorMessage);
  return (
    <Column gap={SPACING_4}>
      <Row align="center" gap={SPACING_8}>
        <Icon size={16} color={COLORS.BLACK} />
        <Text fontWeight={700} style={styles.label}>
          {label}
        </Text>
      </Row>
      {renderInputComponent({ hasError: !!errorMessage, 'aria-label': label })}
      <Row align="center" gap={SPACING_4}>
        {!!errorMessage && <IconWarningTriangleOutline size={16} color={COLORS.ERROR_DARK} />}
        <Text
          role={errorMessage ? 'alert' : undefined}
          size="tiny"
          style={[styles.note, !!errorMessage && styles.error]}
        >
          {errorMessage || hintText}
        </Text>
      </Row>
    </Column>
  );
}

interface InputProps extends TextEntryProps {
  rightComponent?: ReactNode;
  frameStyle?: StyleProp<ViewStyle>;
}

export function InlineTextInput({ rightComponent, frameStyle, style, ...input }: InputProps) {
  return (
    <View style={[styles.frame, input.hasError && styles.wrongFrame, frameStyle]}>
      <TextEntry {...input} style={[styles.input, style]} />
      {rightComponent}
    </View>
  );
}

interface StepperProps extends Pick<InputProps, 'value' | 'hasError' | 'aria-label'> {
  min: number;
  max: number;
  onChange(text: string): void;
}

/** Only the buttons keep to the bounds: what is typed is handed on as it is. */
export function InlineIncrementalNumberInput({ min, max, onChange, ...input }: StepperProps) {
  const count = Number(input.value);
  const less = Math.max(Number.isNaN(count) ? 0 : count - 1, min);
  const more = Math.min(Number.isNaN(count) ? 0 : count + 1, max);

  const renderButton = (name: 'decrease' | 'increase', next: number, Icon: ComponentType<IconProps>) => (
    <TouchableView
      aria-label={stepperT(name)}
      hitSlop={SPACING_4}
      onPress={() => {
        announce(String(next));
        onChange(String(next));
      }}
      style={styles.step}
    >
      <Icon size={16} color={COLORS.BLACK} />
    </TouchableView>
  );

  return (
    <Row align="center" gap={SPACING_16}>
      {renderButton('decrease', less, IconLess)}
      <InlineTextInput
        {...input}
        value={input.value ?? ''}
        keyboardType="number-pad"
        onChangeText={onChange}
        frameStyle={styles.count}
        style={styles.centred}
      />
      {renderButton('increase', more, IconPlus)}
    </Row>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1, color: COLORS.BLACK },
  note: { flex: 1, lineHeight: 16, color: COLORS.GREY_3 },
  error: { color: COLORS.ERROR_DARK },
  // The thicker border of an error takes its room from the padding, so that nothing moves.
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_8,
    paddingVertical: 1,
    paddingHorizontal: SPACING_12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.GREY_3,
  },
  wrongFrame: { paddingVertical: 0, paddingHorizontal: SPACING_12 - 1, borderWidth: 2, borderColor: COLORS.ERROR_DARK },
  input: { paddingVertical: 13, fontFamily: getFontWeight(500, DEFAULT_FONT) },
  count: { width: METRICS.GRID_64 },
  centred: { textAlign: 'center' },
  step: {
    width: GRID_40,
    height: GRID_40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: GRID_20,
    backgroundColor: COLORS.GREY_1,
  },
});
