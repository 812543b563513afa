/*
 * Draws the sheet in which a host completes the identity needed for a payout account. The values
 * live in the form that `useIdentityForm` builds from the known member; the inputs here only show
 * them and report changes. Focus travels down the text fields through `TEXT_FIELDS`, and
 * `changeBirthdate` bridges the gap at the date. On submission the values go through `identityOf`
 * to `onValidate`, while loading and errors come back from the parent as props.
 */
import { StyleSheet, View } from 'react-native';
import type { PayoutMember } from '@/domain/payments/model/payoutReadiness';
import { CountrySelect } from '@/forms/country/CountrySelect';
import { DateInput } from '@/forms/date/DateInput';
import type { DateParts } from '@/forms/rules/DateParts';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { ModalKeyboardAwareTextInput } from '@/forms/text/ModalKeyboardAwareTextInput';
import type { TextInputProps } from '@/forms/text/TextInput';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { RichText } from '@/ui/text/RichText';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { identityOf, type IdentityValues, type TextFieldName } from './identityValues';
import { t } from './texts';
import { useIdentityForm } from './useIdentityForm';

/**
 * Keyboard settings for each text field, with the field that takes the focus when it is submitted.
 * `email` leads to the birth date, and `address` takes over from there. `city` has no `next`,
 * because the country that follows is chosen rather than typed.
 */
const TEXT_FIELDS: Record<TextFieldName, TextInputProps & { next?: keyof IdentityValues }> = {
  firstName: { ...KEYBOARDS.firstName, next: 'lastName' },
  lastName: { ...KEYBOARDS.lastName, next: 'email' },
  email: { ...KEYBOARDS.email, next: 'birthdate' },
  address: { ...KEYBOARDS.address, next: 'postalCode' },
  postalCode: { ...KEYBOARDS.postalCode, keyboardType: 'numbers-and-punctuation', next: 'city' },
  city: { autoCapitalize: 'words' },
};

interface Props {
  isVisible: boolean;
  onClose(): void;
  /** Read once, when this is first drawn. */
  knownMemberInfo: PayoutMember;
  /** Without it, every country is offered. */
  allowedCountriesCode?: string[];
  /**
   * Blocks the button as well as marking it busy, so that a second press can't send the form
   * again.
   */
  isLoading: boolean;
  /**
   * Inserted into a translated sentence, so it should be only the detail of what failed.
   */
  errorMessage?: string;
  /**
   * Receives the converted identity, not the raw form values. Closing the sheet afterwards is left
   * to the parent.
   */
  onValidate(values: ReturnType<typeof identityOf>): void;
}

export function BottomSheetIbanInformation(props: Props) {
  const { isVisible, onClose, knownMemberInfo, allowedCountriesCode, isLoading, errorMessage, onValidate } = props;
  // `asksNames` shows or hides the two names and the email together. Without them, the birth date
  // is the first field.
  const { form, fields, asksNames } = useIdentityForm(knownMemberInfo);
  const { birthdate, country, acknowledge } = fields;
  // `handleSubmit` calls back only once the rules have passed. `identityOf` relies on that, since
  // it takes the birth date to be readable.
  const submit = form.handleSubmit((values) => onValidate(identityOf(values)));

  function textField(name: TextFieldName) {
    // `next` is taken out here because it steers the focus and is no property of the input.
    const { next, ...keyboard } = TEXT_FIELDS[name];
    // `onChange` is passed on as `onChangeText`, which gives the bare text. A field without a
    // default has no value yet, and the `''` below keeps its input controlled. With a `next`,
    // `submit` leaves the keyboard open while the focus moves; without one, the input blurs as
    // usual.
    const { onChange, value, errorMessage: _, ...field } = fields[name];
    return (
      <ModalKeyboardAwareTextInput
        {...keyboard}
        {...field}
        label={t(name)}
        placeholder={t(`placeholder.${name}`)}
        value={value ?? ''}
        onChangeText={onChange}
        returnKeyType="next"
        submitBehavior={next && 'submit'}
        onSubmitEditing={() => next && form.setFocus(next)}
      />
    );
  }

  // Stores the new date and moves on to the address once the year is complete.
  function changeBirthdate(date: DateParts) {
    // Only the year moves on: in a filled date, the first digit of a corrected day would take the focus away.
    const hasTypedYear = date.year !== birthdate.value?.year;
    birthdate.onChange(date);
    // With day and month filled, going from `199` to `1990` moves on. `90` doesn't, as more digits
    // may follow. If the year was typed before the day, the focus stays put, because the year no
    // longer changes when the date is completed.
    if (hasTypedYear && date.day && date.month && date.year.length === 4) form.setFocus('address');
  }

  // An empty list of allowed countries offers none, unlike a missing one: `includes` then gives
  // false, and `??` replaces only undefined. The button wraps `submit` so that the press event
  // isn't handed to the form.
  return (
    <BottomSheetModal isVisible={isVisible} onClose={onClose} title={t('title')}>
      <BottomSheetBody style={styles.body}>
        <Text style={styles.subtitle}>{t('subtitle')}</Text>
        {asksNames && (
          <>
            {textField('firstName')}
            {textField('lastName')}
            {textField('email')}
          </>
        )}
        <View role="group" aria-label={t('birthdate')}>
          <Text size="small" fontWeight={600} style={styles.caption}>
            {t('birthdate')}
          </Text>
          <DateInput
            {...birthdate}
            as={ModalKeyboardAwareTextInput}
            isBirthdate
            textInputProps={{ autoCorrect: false, returnKeyType: 'next' }}
            onChange={changeBirthdate}
          />
        </View>
        {textField('address')}
        {textField('postalCode')}
        {textField('city')}
        <CountrySelect
          label={t('country')}
          placeholder={t('placeholder.country')}
          filterData={({ iso }) => allowedCountriesCode?.includes(iso) ?? true}
          value={country.value}
          onChange={country.onChange}
          hasError={country.hasError}
          errorText={country.errorText}
        />
        <Checkbox
          isActive={acknowledge.value}
          hasError={acknowledge.hasError}
          onPress={acknowledge.onChange}
          labelComponent={
            <RichText size="small" options={{ actionsById: { stripePage() {} } }} style={styles.consent}>
              {t('acknowledgeCheckboxLabel')}
            </RichText>
          }
        />
        {!!errorMessage && (
          <Text role="alert" size="small" style={styles.error}>
            {t('errorMessageTemplate', { errorMessage })}
          </Text>
        )}
        <FullWidthButton
          text={t('acceptRequestButtonText')}
          isLoading={isLoading}
          isDisabled={isLoading}
          onPress={() => submit()}
        />
      </BottomSheetBody>
    </BottomSheetModal>
  );
}

/**
 * `gap` spaces only the direct children of the body, so the caption inside the birth date group
 * needs its own margin. `flex` lets the consent text wrap beside the checkbox.
 */
const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_20, paddingTop: 0 },
  subtitle: { lineHeight: 24, color: COLORS.BLACK },
  caption: { marginBottom: METRICS.SPACING_4, color: COLORS.GREY_3 },
  consent: { flex: 1, marginLeft: METRICS.SPACING_12, lineHeight: 20, color: COLORS.BLACK },
  error: { lineHeight: 20, textAlign: 'center', color: COLORS.ERROR },
});
