import { useEffect } from 'react';
import { useController, type FieldValues, type Path, type PathValue, type UseFormReturn } from 'react-hook-form';
import { applyRules } from '../rules/applyRules';
import type { RuleSet } from '../rules/RuleSet';

export interface FieldSettings<Values extends FieldValues, Name extends Path<Values>> {
  form: UseFormReturn<Values>;
  name: Name;
  /** May change at any time: each validation takes those of the moment. */
  rules?: RuleSet;
  /** For a field that the form's own `defaultValues` don't hold. */
  defaultValue?: PathValue<Values, Name>;
}

/** To be spread on any input but `TextInput`, which has `TextField`. */
export interface FieldProps<Value> {
  /** Through it `form.setFocus` and a refused submission reach the input. */
  ref(input: unknown): void;
  value: Value;
  onChange(value: Value): void;
  onBlur(): void;
  isRequired: boolean;
  hasError: boolean;
  /** One message, under the name that the plain inputs take and under that of the material ones. */
  errorText?: string;
  errorMessage?: string;
}

// The form owns what was entered: a field in a sheet, or on an earlier page, leaves it behind.
const KEEP_VALUE = { keepValue: true, keepDefaultValue: true, keepDirty: true, keepTouched: true };

/** One field of a form. Its rules and its error count for as long as the caller is mounted; its value stays. */
export function useField<Values extends FieldValues, Name extends Path<Values>>(
  settings: FieldSettings<Values, Name>,
  { takesValueAway = false } = {},
): FieldProps<PathValue<Values, Name>> {
  const { form, name, rules, defaultValue } = settings;
  const { field, fieldState } = useController({
    control: form.control,
    name,
    defaultValue,
    rules: { validate: (value) => !rules || applyRules(rules, value) },
  });
  const { unregister } = form;
  useEffect(() => () => unregister(name, takesValueAway ? {} : KEEP_VALUE), [unregister, name, takesValueAway]);
  const message = fieldState.error?.message || undefined;

  return {
    ref: field.ref,
    // The form holds an emptied field as null: for undefined, the library shows the field's first value again.
    value: (field.value ?? undefined) as PathValue<Values, Name>,
    onChange: (value) => field.onChange(value ?? null),
    onBlur: field.onBlur,
    isRequired: !!rules?.required,
    hasError: fieldState.invalid,
    errorText: message,
    errorMessage: message,
  };
}
