/*
 * Draws a phone number as two material boxes, a country code picker and the number, with one
 * message below. `usePhoneNumber` turns the caller's value into the props of both boxes and
 * reports changes from either, so no state is kept here. An error message marks both boxes as
 * wrong, and there is no separate flag for it.
 */
import { useId } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { METRICS } from '@/theme/tokens';
import { MaterialSelectCountryCodeInput } from '../country/MaterialSelectCountryCodeInput';
import { InputMessage } from '../text/InputMessage';
import { KEYBOARDS } from '../text/KEYBOARDS';
import { MaterialTextInput, type MaterialTextInputProps } from '../text/MaterialTextInput';
import { usePhoneNumber, type PhoneProps } from './usePhoneNumber';

/**
 * These go to the number box alone, through `field`; the code box has its own two props below.
 */
type NumberPropName = 'placeholder' | 'textInputProps' | 'onSubmit' | 'onBlur' | 'isRequired' | 'ref';

interface Props extends PhoneProps, Pick<MaterialTextInputProps, NumberPropName> {
  errorMessage?: string;
  countryCodeInputPlaceholder?: string;
  countryCodeInputStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** It reports the number as typed behind its code, a national zero included. */
export function MaterialPhoneInput({
  value,
  onChange,
  errorMessage,
  countryCodeInputPlaceholder = translate('profildetailscreen:categories.contactInfos.phonecode'),
  countryCodeInputStyle,
  textInputProps,
  style,
  ...field
}: Props) {
  // The second argument builds the full number by plain joining: code `+33` and typed `0639` give
  // `+330639`.
  const { picker, number, setNumber } = usePhoneNumber({ value, onChange }, (typed, code) => code + typed);
  // The number's description and the visible message share this id, so both must be given the same
  // object.
  const message = { id: useId(), text: errorMessage };

  // `textInputProps` comes after the keyboard's defaults and can replace them, whereas `value` and
  // `onChange` come after `field` and cannot be replaced.
  return (
    <View style={style}>
      <View style={styles.row}>
        <MaterialSelectCountryCodeInput
          {...picker}
          placeholder={countryCodeInputPlaceholder}
          hasError={!!errorMessage}
          style={[styles.code, countryCodeInputStyle]}
        />
        <MaterialTextInput
          {...field}
          textInputProps={{ ...KEYBOARDS.nationalPhone, ...textInputProps }}
          hasError={!!errorMessage}
          description={message}
          value={number}
          onChange={setNumber}
          style={styles.number}
        />
      </View>
      <InputMessage {...message} />
    </View>
  );
}

/**
 * The number gets twice the code's share of the width. When the two minimum widths and the gap no
 * longer fit, wrapping puts the number under the code instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SCALED.SPACING_12 },
  code: { flex: 1, minWidth: METRICS.GRID_64 },
  number: { flex: 2, minWidth: 2 * METRICS.GRID_64 },
});
