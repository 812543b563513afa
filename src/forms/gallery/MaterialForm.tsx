/*
 * Shows the material inputs bound to one react-hook-form, as a specimen with no submit button.
 * Each `Field` names a value of the form and hands its child what it needs to show and change it.
 * Most children take all of that by a spread; the civility picker takes only the value and its
 * setter. Rules are set for the first name, the birthdate and the phone, not for the civility or
 * the country.
 */
import { useForm } from 'react-hook-form';
import { translate } from '@/i18n/translate';
import { METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Field } from '../binding/Field';
import { getDefaultCountry } from '../country/countries';
import { MaterialSelectCountryInput } from '../country/MaterialSelectCountryInput';
import { MaterialDateInput } from '../date/MaterialDateInput';
import { MaterialPhoneInput } from '../phone/MaterialPhoneInput';
import type { PhoneProps } from '../phone/usePhoneNumber';
import { rules } from '../rules/rules';
import { Civility, getCivilityLabel } from '../select/Civility';
import { MaterialActionSheetInput } from '../select/MaterialActionSheetInput';
import { KEYBOARDS } from '../text/KEYBOARDS';
import { MaterialTextInput } from '../text/MaterialTextInput';

export function MaterialForm() {
  // In `onBlur` mode a field is checked when it reports a blur. `useDateBoxes` reports one only
  // when the focus leaves the whole date, so going from day to month does not check a half-typed
  // birthdate.
  const form = useForm({
    mode: 'onBlur',
    defaultValues: {
      civility: '',
      firstName: '',
      birthdate: { day: '', month: '', year: '' },
      phone: { countryCode: '32', number: '470123456' } as PhoneProps['value'],
      country: getDefaultCountry(),
    },
  });

  // The form's own setter is put on each civility option as its `onPress`. `setFocus` needs the
  // ref registered under `firstName`, so that field must keep passing its ref on.
  return (
    <Column gap={METRICS.SPACING_16}>
      <Field form={form} name="civility">
        {({ value, onChange }) => (
          <MaterialActionSheetInput<string>
            placeholder={translate('profildetailscreen:categories.basicInfos.gender')}
            options={Object.values(Civility).map((one) => ({ ...one, text: getCivilityLabel(one), onPress: onChange }))}
            value={value}
            onSubmit={() => form.setFocus('firstName')}
          />
        )}
      </Field>
      <Field form={form} name="firstName" rules={rules.firstName}>
        {(field) => <MaterialTextInput {...field} placeholder="Prénom" textInputProps={KEYBOARDS.firstName} />}
      </Field>
      <Field form={form} name="birthdate" rules={rules.birthdate}>
        {(field) => <MaterialDateInput {...field} isBirthdate />}
      </Field>
      <Field form={form} name="phone" rules={rules.phone}>
        {(field) => <MaterialPhoneInput {...field} placeholder="Mobile" />}
      </Field>
      <Field form={form} name="country">
        {(field) => <MaterialSelectCountryInput {...field} placeholder="Résidence" />}
      </Field>
    </Column>
  );
}
