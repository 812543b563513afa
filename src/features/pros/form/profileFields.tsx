import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeprecatedMapModal } from '@/domain/location/components/mapPicker/DeprecatedMapModal';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useField, type FieldProps } from '@/forms/binding/useField';
import { AutoCompleteRecentLocationType } from '@/forms/location/AutoCompleteRecentLocationType';
import { LocationWithMapInput } from '@/forms/location/LocationWithMapInput';
import { PhoneInput } from '@/forms/phone/PhoneInput';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { UrlInput } from '@/forms/text/UrlInput';
import { URLS } from '@/links/addresses/URLS';
import { openOrTell } from '@/links/outside/openOrTell';
import { COLORS, METRICS } from '@/theme/tokens';
import { RichText } from '@/ui/text/RichText';
import { withoutMarkup } from '@/ui/text/xmlParser';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { PillInput } from '../jobs/PillInput';
import { useProForm, type FieldName, type ProFormValues, type TextFieldName } from './ProForm';
import { ProMemberValidators } from './ProMemberValidators';
import { t } from './texts';

const RULES: Partial<Record<FieldName, RuleSet>> = ProMemberValidators;
const RADII_IN_KM = [0, 10, 20, 50, 100, 200, 400];

export const withMandatoryMark = (label: string, isMandatory: boolean) =>
  isMandatory ? `${label} (${t('mandatory')})` : label;

interface Props<Name extends FieldName> {
  name: Name;
  hasRules?: boolean;
  children(field: Omit<FieldProps<ProFormValues[Name]>, 'ref' | 'errorMessage'>): ReactNode;
}

/** Binds an input to the form around it, with its rules, the server's message, and a place to scroll to. */
export function ProField<Name extends FieldName>({ name, hasRules = true, children }: Props<Name>) {
  const { form, serverErrorOf, registerInput } = useProForm();
  const field = useField<ProFormValues, FieldName>({ form, name, rules: hasRules ? RULES[name] : undefined });
  const errorText = field.errorText ?? serverErrorOf(name);

  return (
    <View ref={(view) => registerInput?.(name, view)} collapsable={false}>
      {children({
        value: field.value as ProFormValues[Name],
        onChange: field.onChange,
        onBlur: field.onBlur,
        isRequired: field.isRequired,
        hasError: field.hasError || !!errorText,
        errorText,
      })}
    </View>
  );
}

const SENTENCES = { autoCorrect: false, autoCapitalize: 'sentences' } as const;
const VERBATIM = { autoCorrect: false, autoCapitalize: 'none' } as const;
const PARAGRAPHS = { multiline: true, scrollEnabled: false, textAlignVertical: 'top' } as const;

const TEXT_INPUTS: Record<TextFieldName, TextInputProps> = {
  title: { ...SENTENCES, returnKeyType: 'next' },
  // High enough for its long example.
  activityDescription: { ...SENTENCES, ...PARAGRAPHS, returnKeyType: 'next', RNtextInputStyle: { minHeight: 120 } },
  activityCategoryOther: { ...VERBATIM, returnKeyType: 'next' },
  siren: { ...VERBATIM, keyboardType: 'number-pad', returnKeyType: 'next' },
  website: VERBATIM,
  companyName: SENTENCES,
  legalName: SENTENCES,
  companyDescription: { ...PARAGRAPHS, autoCapitalize: 'sentences', RNtextInputStyle: { minHeight: METRICS.GRID_64 } },
};

export function ProTextField({ name }: { name: TextFieldName }) {
  const Input = name === 'website' ? UrlInput : TextInput;
  return (
    <ProField name={name}>
      {({ value, onChange, ...field }) => (
        <Input
          {...TEXT_INPUTS[name]}
          {...field}
          label={withMandatoryMark(t(`${name}.label`), field.isRequired)}
          placeholder={t(`${name}.placeholder`)}
          value={value ?? ''}
          onChangeText={onChange}
        />
      )}
    </ProField>
  );
}

export const PhoneNumberField = () => (
  <ProField name="phoneNumber">
    {(field) => (
      <PhoneInput
        {...field}
        label={t('phoneNumber.label')}
        countryCodeInputPlaceholder={t('phoneNumber.codePlaceholder')}
        phoneNumberPlaceHolder={t('phoneNumber.numberPlaceholder')}
      />
    )}
  </ProField>
);

export const JobField = () => (
  <ProField name="jobs">
    {(field) => (
      <PillInput {...field} label={t('jobs.label')} placeholder={t('jobs.placeholder')} helpText={t('jobs.help')} />
    )}
  </ProField>
);

/** `isAlwaysRequired` marks it as mandatory whatever the flag says, for a screen whose button waits for a place. */
export function LocationField({
  provider,
  isAlwaysRequired = false,
}: {
  provider?: 'google';
  isAlwaysRequired?: boolean;
}) {
  const isRequired = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_LOCATION)?.isUsed;
  return (
    <ProField name="location" hasRules={isRequired}>
      {(field) => (
        <LocationWithMapInput
          {...field}
          MapModal={DeprecatedMapModal}
          provider={provider}
          autoCompleteRecentLocationType={AutoCompleteRecentLocationType.PRO_EDITION}
          radiusPredefinedValues={RADII_IN_KM}
          label={withMandatoryMark(t('location.label'), isRequired || isAlwaysRequired)}
          placeholder={t('location.placeholder')}
        />
      )}
    </ProField>
  );
}

export function CharterField({ onRead }: { onRead?(): void }) {
  function charter() {
    onRead?.();
    void openOrTell(URLS.PRO_PROFILE_CHARTER);
  }

  return (
    <ProField name="isCharterChecked">
      {({ value, onChange, hasError }) => (
        <View style={styles.charter}>
          <Checkbox
            aria-label={withoutMarkup(t('charterAgreementAccepted'))}
            isActive={value}
            hasError={hasError}
            onPress={onChange}
          />
          {/* Beside the box: a screen reader reaches no link inside it. */}
          <RichText
            // Without a role, what can be pressed is a link as a whole: VoiceOver would no longer find the one in it.
            role="none"
            options={{ actionsById: { charter } }}
            onPress={() => onChange(!value)}
            style={styles.charterText}
          >
            {t('charterAgreementAccepted')}
          </RichText>
        </View>
      )}
    </ProField>
  );
}

const styles = StyleSheet.create({
  charter: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  charterText: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
});
