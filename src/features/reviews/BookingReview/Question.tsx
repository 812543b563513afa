import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, type View } from 'react-native';
import { type ReviewQuestion, ReviewQuestionId } from '@/domain/reviews/model/Review';
import { Field } from '@/forms/binding/Field';
import { useField } from '@/forms/binding/useField';
import { SelectButtonCheckboxGroup } from '@/forms/choice/SelectButtonGroups';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { OTHER, type ReviewValues } from './reviewValues';
import { questionT as t } from './texts';

const OTHER_LENGTH = { min: 3, max: 50 };
const tooShort = () => t('answers.error.minLength', { minLength: OTHER_LENGTH.min });

const CHOICE_RULES: RuleSet = {
  name: 'defined',
  validate: { isChosen: (chosen?: string[]) => !!chosen?.length || t('answers.error.required') },
};
const OTHER_RULES: RuleSet = {
  name: 'other',
  required: tooShort,
  minLength: { value: OTHER_LENGTH.min, message: tooShort },
};

export const FormTitle = ({ children }: { children: string }) => (
  <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
    {children}
  </Text>
);

/** An error takes the place of the help text. */
export const HelpOrErrorInput = ({ helpText, ...input }: TextInputProps) => (
  <TextInput {...input} helpText={input.hasError ? undefined : helpText} />
);

interface Props {
  form: UseFormReturn<ReviewValues>;
  question: ReviewQuestion;
  recipientName?: string;
  /** When it holds the review back: it may lie out of sight. */
  onRefused(question: View): void;
}

export function Question({ form, question: { id, definedAnswers }, recipientName = '', onRefused }: Props) {
  const [definedName, otherName] = [`answers.${id}.defined`, `answers.${id}.other`] as const;
  const { ref, value, onChange, errorText } = useField({ form, name: definedName, rules: CHOICE_RULES });
  const knownId = Object.values(ReviewQuestionId).find((known) => known === id);
  const options = [
    ...definedAnswers.map((answer) => ({ label: answer.text, value: answer.id })),
    { label: t('answers.other'), value: OTHER },
  ];

  function choose(chosen: string[]) {
    onChange(chosen);
    form.clearErrors(definedName);
  }

  return (
    <Column
      ref={(view) => ref(view && { focus: () => onRefused(view) })}
      collapsable={false}
      testID={`question-${id}`}
      gap={METRICS.SPACING_16}
    >
      {knownId && <FormTitle>{t(`questions.${knownId}`, { name: recipientName })}</FormTitle>}
      <SelectButtonCheckboxGroup options={options} value={value} onSetValue={choose} error={errorText} />
      {value?.includes(OTHER) && (
        <Field form={form} name={otherName} rules={OTHER_RULES}>
          {(other) => (
            <HelpOrErrorInput
              ref={other.ref}
              aria-label={t('answers.other')}
              placeholder={t('answers.textField.placeholder')}
              helpText={t('answers.textField.helpText')}
              maxLength={OTHER_LENGTH.max}
              isMaxLengthCounterVisible={false}
              value={other.value ?? ''}
              hasError={other.hasError}
              errorText={other.errorText}
              onChangeText={(text) => {
                other.onChange(text);
                form.clearErrors(otherName);
              }}
            />
          )}
        </Field>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({ title: { lineHeight: 24, color: COLORS.BLACK } });
