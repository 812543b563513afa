import type { ReactNode } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';
import type { TextInputProps } from 'react-native';
import { isIos } from '@/core/flavour';
import { Field } from '@/forms/binding/Field';
import { MaterialSelectCountryInput } from '@/forms/country/MaterialSelectCountryInput';
import { MaterialDateInput } from '@/forms/date/MaterialDateInput';
import { MaterialPhoneInput } from '@/forms/phone/MaterialPhoneInput';
import { rules } from '@/forms/rules/rules';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { validatorText } from '@/forms/rules/ValidationResult';
import { Civility, getCivilityLabel } from '@/forms/select/Civility';
import { MaterialActionSheetInput } from '@/forms/select/MaterialActionSheetInput';
import { MaterialTextInput } from '@/forms/text/MaterialTextInput';
import { QVL_LOCALE, QVL_LOCALE_READABLE } from '@/i18n/locales';
import { translate } from '@/i18n/translate';
import { Keyboard } from '@/platform/input/Keyboard';
import { METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { Column } from '@/ui/layout/Column';
import { Section } from '@/ui/screen/Section';
import {
  hasNumericPostalCodes,
  isPostalCodeOf,
  toTwitterValue,
  TWITTER_LENGTH,
  type ProfileValues,
} from './profileValues';

const BASIC_TEXTS = 'profildetailscreen:categories.basicInfos';
const CONTACT_TEXTS = 'profildetailscreen:categories.contactInfos';
const WEB_TEXTS = 'profildetailscreen:categories.webInfos';

const LABELS = {
  firstName: `${BASIC_TEXTS}.firstname`,
  lastName: `${BASIC_TEXTS}.lastname`,
  description: `${BASIC_TEXTS}.about`,
  greetings: `${CONTACT_TEXTS}.greetings`,
  address: `${CONTACT_TEXTS}.address`,
  zip: `${CONTACT_TEXTS}.zip`,
  city: `${CONTACT_TEXTS}.city`,
  twitter: `${WEB_TEXTS}.twitter`,
  webpage: `${WEB_TEXTS}.webpage`,
  viadeo: `${WEB_TEXTS}.viadeo`,
} as const;

const NEXT_KEY_PROPS = { returnKeyType: 'next', submitBehavior: 'submit' } as const;

type FormProps = { form: UseFormReturn<ProfileValues> };

interface ProfileTextFieldProps
  extends FormProps, Pick<TextInputProps, 'autoFocus' | 'keyboardType' | 'maxLength' | 'multiline'> {
  name: keyof typeof LABELS;
  rules?: RuleSet;
  /** Where the return key leads. Without it, the key puts the keyboard away. */
  next?: keyof ProfileValues;
  filter?(typed: string): string | undefined;
}

function ProfileTextField({ form, name, rules: ruleSet, next, filter, ...entry }: ProfileTextFieldProps) {
  return (
    <Field form={form} name={name} rules={ruleSet}>
      {({ value, onChange, ...field }) => (
        <MaterialTextInput
          {...field}
          placeholder={translate(LABELS[name])}
          value={value ?? undefined}
          onChange={(typed) => onChange(filter ? filter(typed) : typed)}
          onSubmit={() => (next ? form.setFocus(next) : entry.multiline || Keyboard.dismiss())}
          textInputProps={{ autoCorrect: false, ...(next && NEXT_KEY_PROPS), ...entry }}
        />
      )}
    </Field>
  );
}

function CivilityChoice({ form }: FormProps) {
  return (
    <Field form={form} name="civility" rules={rules.civility}>
      {({ onChange, ...field }) => (
        <MaterialActionSheetInput<string>
          {...field}
          placeholder={translate(`${BASIC_TEXTS}.gender`)}
          options={[
            ...[Civility.MS, Civility.MR, Civility.MISS].map((one) => ({
              value: one.value,
              text: getCivilityLabel(one),
              onPress: onChange,
            })),
            // Values that the field never holds, so that it never reads "Clear".
            { value: 'clear', text: translate(`${BASIC_TEXTS}.genderList.clear`), onPress: () => onChange('') },
            { value: 'cancel', text: translate(`${BASIC_TEXTS}.genderList.cancel`), onPress() {} },
          ]}
          onSubmit={() => form.setFocus('firstName')}
        />
      )}
    </Field>
  );
}

function LanguageChoice({ form }: FormProps) {
  return (
    <Field form={form} name="locale">
      {({ onChange, ...field }) => (
        <MaterialActionSheetInput<QVL_LOCALE>
          {...field}
          placeholder={translate(`${CONTACT_TEXTS}.lang`)}
          options={Object.values(QVL_LOCALE).map((value) => ({
            value,
            text: QVL_LOCALE_READABLE[value],
            onPress: onChange,
          }))}
          onSubmit={() => form.setFocus('twitter')}
        />
      )}
    </Field>
  );
}

function PostalCode({ form }: FormProps) {
  const { iso } = useWatch({ control: form.control, name: 'country' });
  const isOfCountry = (code?: string) => isPostalCodeOf(iso, code) || validatorText('errorZip');
  return (
    <ProfileTextField
      form={form}
      name="zip"
      next="city"
      rules={{ name: 'zip', validate: { isOfCountry } }}
      keyboardType={hasNumericPostalCodes(iso) ? 'number-pad' : 'default'}
    />
  );
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <Section title={title}>
    <Column gap={METRICS.SPACING_16}>{children}</Column>
  </Section>
);

export function ProfileFields({ form, shouldScrollToAddress }: FormProps & { shouldScrollToAddress: boolean }) {
  const siteFieldProps = { form, keyboardType: isIos() ? 'url' : 'default' } as const;
  const hasLastName = !!form.formState.defaultValues?.lastName;

  return (
    <>
      <Group title={translate(`${BASIC_TEXTS}.title`)}>
        <CivilityChoice form={form} />
        <ProfileTextField form={form} name="firstName" rules={rules.firstName} next="lastName" />
        <ProfileTextField
          form={form}
          name="lastName"
          rules={hasLastName ? rules.lastName : undefined}
          next="description"
        />
        <ProfileTextField form={form} name="description" multiline />
      </Group>

      <Group title={translate(`${BASIC_TEXTS}.birthdate`)}>
        <Field form={form} name="birthdate" rules={rules.birthdate}>
          {(field) => <MaterialDateInput {...field} isBirthdate />}
        </Field>
      </Group>

      <Group title={translate(`${CONTACT_TEXTS}.title`)}>
        <InfoCard title={translate(`${CONTACT_TEXTS}.card.title`)} text={translate(`${CONTACT_TEXTS}.card.text`)} />
        <ProfileTextField form={form} name="greetings" rules={rules.greetings} next="phone" />
        <Field form={form} name="phone" rules={rules.phone}>
          {(field) => (
            <MaterialPhoneInput
              {...field}
              placeholder={translate(`${CONTACT_TEXTS}.phone`)}
              textInputProps={NEXT_KEY_PROPS}
              onSubmit={() => form.setFocus('address')}
            />
          )}
        </Field>
        <ProfileTextField
          form={form}
          name="address"
          rules={rules.address}
          next="zip"
          autoFocus={shouldScrollToAddress}
        />
        <PostalCode form={form} />
        <ProfileTextField form={form} name="city" rules={rules.city} />
        <Field form={form} name="country">
          {(field) => <MaterialSelectCountryInput {...field} placeholder={translate(`${CONTACT_TEXTS}.country`)} />}
        </Field>
        <LanguageChoice form={form} />
      </Group>

      <Group title={translate(`${WEB_TEXTS}.title`)}>
        <ProfileTextField
          form={form}
          name="twitter"
          next="webpage"
          filter={toTwitterValue}
          maxLength={TWITTER_LENGTH + 1}
        />
        <ProfileTextField {...siteFieldProps} name="webpage" next="viadeo" />
        <ProfileTextField {...siteFieldProps} name="viadeo" />
      </Group>
    </>
  );
}
