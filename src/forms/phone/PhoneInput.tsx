import { useId } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { FRANCE_PHONE_CODE } from '../country/countries';
import { CountryCodeSelect } from '../country/CountryCodeSelect';
import { InputMessage } from '../text/InputMessage';
import { inputState } from '../text/inputState';
import { KEYBOARDS } from '../text/KEYBOARDS';
import { TextInput, type TextInputProps } from '../text/TextInput';
import { toInternationalNumber } from './toInternationalNumber';
import { usePhoneNumber, type PhoneProps } from './usePhoneNumber';

interface Props extends PhoneProps, Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'placeholder'> {
  countryCodeInputStyle?: StyleProp<ViewStyle>;
  countryCodeInputPlaceholder?: string;
  phoneNumberPlaceHolder?: string;
  onSubmit?(): void;
}

/** A dialling code beside a number. Any other prop is the number field's. */
export function PhoneInput({
  value,
  onChange,
  onSubmit,
  label,
  errorText,
  highlightText,
  helpText,
  style,
  countryCodeInputStyle,
  countryCodeInputPlaceholder,
  phoneNumberPlaceHolder,
  ...field
}: Props) {
  // At home, a French number is written with its zero.
  const start = value?.countryCode === `+${FRANCE_PHONE_CODE}` ? { ...value, number: `0${value.number ?? ''}` } : value;
  const { picker, number, setNumber } = usePhoneNumber({ value: start, onChange }, toInternationalNumber);
  const { hasError, isHighlighted, isDisabled } = field;
  const state = { hasError, isHighlighted, isDisabled };
  const { message } = inputState({ ...state, errorText, highlightText });
  const id = useId();

  return (
    <View style={style}>
      {!!label && (
        <Text aria-hidden size="small" fontWeight={600} style={styles.label}>
          {label}
        </Text>
      )}
      <View style={styles.row}>
        <CountryCodeSelect
          {...picker}
          {...state}
          aria-label={translate('profildetailscreen:categories.contactInfos.phonecode')}
          placeholder={countryCodeInputPlaceholder}
          style={[styles.code, countryCodeInputStyle]}
        />
        <TextInput
          {...KEYBOARDS.nationalPhone}
          aria-label={label}
          isMaxLengthCounterVisible={false}
          onSubmitEditing={() => onSubmit?.()}
          {...field}
          description={{ id, text: message?.text ?? helpText }}
          placeholder={phoneNumberPlaceHolder}
          value={number}
          onChangeText={setNumber}
          style={styles.number}
        />
      </View>
      <View id={id}>
        <InputMessage text={message?.text} style={[styles.note, { color: message?.color }]} />
        {!!helpText && <Text style={styles.note}>{helpText}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: METRICS.SPACING_4, color: COLORS.GREY_3 },
  row: { flexDirection: 'row', gap: METRICS.SPACING_16 },
  code: { flex: 1 },
  number: { flex: 2 },
  note: {
    ...ROOM_FOR_TAILS,
    marginTop: METRICS.SPACING_4 - ROOM_FOR_TAILS.paddingVertical,
    fontSize: scale(12),
    lineHeight: scale(14),
    color: COLORS.PAPER_1,
  },
});
