/*
 * Lays out the inputs for a message to an owner, all bound to the form passed in as a prop: two
 * mandatory texts, an optional phone number and a checkbox asking for an answer. It keeps no state
 * and has no submit button, so validation results and values stay with whoever created the form.
 */
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { Field } from '@/forms/binding/Field';
import { TextField } from '@/forms/binding/TextField';
import { PhoneInput } from '@/forms/phone/PhoneInput';
import { rules } from '@/forms/rules/rules';
import { validatorText } from '@/forms/rules/ValidationResult';
import { METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { Labelled, OptionalTag } from '../components/Labelled';
import type { ContactValues } from './contactValues';
import { t } from './texts';

/**
 * Being a function, it looks the text up when called, not once when the module loads.
 */
const required = () => validatorText('errorMandatory');

export function ContactForm({ form }: { form: UseFormReturn<ContactValues> }) {
  // Subject and message share one block because only their names differ: the name picks the form
  // field, the label key and the rules. For the subject, the style expression gives false, which
  // React Native ignores, so only the message gets the 100-point minimum height.
  return (
    <Column gap={METRICS.SPACING_8}>
      {(['subject', 'message'] as const).map((name) => (
        <Labelled key={name} label={t(`contact_form.${name}`)}>
          <TextField
            form={form}
            name={name}
            rules={{ name, required }}
            aria-label={t(`contact_form.${name}`)}
            multiline
            scrollEnabled={false}
            keepsMessageRoom
            RNtextInputStyle={name === 'message' && styles.message}
          />
        </Labelled>
      ))}
      <Labelled label={t('contact_form.phone')} aside={<OptionalTag />}>
        <Field form={form} name="phone" rules={rules.phone}>
          {(field) => <PhoneInput {...field} aria-label={t('contact_form.phone')} />}
        </Field>
      </Labelled>
      <Field form={form} name="answerExpected">
        {({ value, onChange }) => (
          <Checkbox isActive={value} onPress={onChange} label={t('contact_form.answerExpected')} style={styles.box} />
        )}
      </Field>
    </Column>
  );
}

const styles = StyleSheet.create({
  message: { minHeight: 100, textAlignVertical: 'top' },
  box: { marginTop: METRICS.SPACING_16 },
});
