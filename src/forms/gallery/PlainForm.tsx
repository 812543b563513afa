/*
 * Shows the plain inputs in one form that is checked at each change, then prints what was sent as
 * JSON. Text inputs go through `TextField`, which takes the form and a name; the others sit in a
 * `Field` whose child receives the binding. The button runs `send`, which fills `sent` only if the
 * rules pass, and the text below appears from then on.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Text } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { Column } from '@/ui/layout/Column';
import { Field } from '../binding/Field';
import { TextField } from '../binding/TextField';
import { RadioButtonGroup } from '../choice/RadioButtonGroup';
import { ToggleSwitch } from '../choice/ToggleSwitch';
import type { CountryEntry } from '../country/countries';
import { CountrySelect } from '../country/CountrySelect';
import { DateInput } from '../date/DateInput';
import { PhoneInput } from '../phone/PhoneInput';
import type { PhoneNumberValue } from '../phone/usePhoneNumber';
import type { DateParts } from '../rules/DateParts';
import { rules } from '../rules/rules';
import { Select } from '../select/Select';
import { KEYBOARDS } from '../text/KEYBOARDS';
import { UrlInput } from '../text/UrlInput';

/**
 * Only the booking topic has a description, so the list shows rows with and without one.
 */
const TOPICS = [
  { value: 'account', label: 'Mon compte' },
  { value: 'booking', label: 'Une réservation', description: 'Paiement, annulation, caution' },
  { value: 'other', label: 'Autre chose' },
];

/**
 * The names here are the `name` props below, which ties each input to the type of its value. They
 * are also the keys of the printed JSON.
 */
interface Values {
  email: string;
  password: string;
  /**
   * Three strings, not a date object, because the boxes must be able to hold a half-typed date.
   */
  birthdate: DateParts;
  phone: PhoneNumberValue;
  country: CountryEntry;
  topic: string;
  site: string;
  message: string;
  answerBy: string;
  isUrgent: boolean;
}

export function PlainForm() {
  // Only `answerBy` has a default. The other values start undefined, whatever `Values` says, so
  // code that reads them must allow for that.
  const form = useForm<Values>({ mode: 'onChange', defaultValues: { answerBy: 'mail' } });
  const [sent, setSent] = useState('');
  // Phone and country are taken out of the rest because they are records, of which one member each
  // is printed: `formatedNumber` and `iso`. The optional chaining covers a field left empty.
  // `JSON.stringify` drops undefined members, so without a country the output has no `country` key
  // at all.
  const send = form.handleSubmit(({ phone, country, ...values }) =>
    setSent(JSON.stringify({ ...values, phone: phone?.formatedNumber, country: country?.iso }, null, 1)),
  );

  // On the e-mail, `submitBehavior="submit"` reports the return key without blurring the field,
  // and `setFocus` then moves straight to the password. The button wraps `send` so that the press
  // event is not handed to react-hook-form.
  return (
    <Column gap={METRICS.SPACING_16}>
      <TextField
        form={form}
        name="email"
        rules={rules.email}
        label="E-mail"
        {...KEYBOARDS.email}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('password')}
      />
      <TextField
        form={form}
        name="password"
        rules={rules.password}
        placeholder="Mot de passe"
        {...KEYBOARDS.password}
      />
      <Field form={form} name="birthdate" rules={rules.birthdate}>
        {(field) => <DateInput {...field} isBirthdate />}
      </Field>
      <Field form={form} name="phone" rules={rules.phone}>
        {(field) => <PhoneInput {...field} label="Téléphone" phoneNumberPlaceHolder="06 39 98 12 34" />}
      </Field>
      <Field form={form} name="country">
        {(field) => <CountrySelect {...field} label="Pays" placeholder="Choisir" />}
      </Field>
      <Field form={form} name="topic" rules={rules.supportMessageTopic}>
        {(field) => <Select {...field} data={TOPICS} label="Sujet" placeholder="Choisir" />}
      </Field>
      <TextField form={form} name="site" as={UrlInput} label="Site" helpText="Visible sur votre profil" />
      <TextField form={form} name="message" label="Message" multiline maxLength={200} />
      <Field form={form} name="answerBy">
        {({ value, onChange }) => (
          <RadioButtonGroup.Group value={value} onChange={onChange}>
            <RadioButtonGroup.Button value="mail" text="Par courrier" />
            <RadioButtonGroup.Button value="call" text="Par un appel" />
          </RadioButtonGroup.Group>
        )}
      </Field>
      <Field form={form} name="isUrgent">
        {({ value, onChange }) => <ToggleSwitch label="Urgent" sideLabel="gratuit" value={value} onToggle={onChange} />}
      </Field>
      <Button text="Envoyer" onPress={() => send()} />
      {!!sent && <Text testID="sent">{sent}</Text>}
    </Column>
  );
}
