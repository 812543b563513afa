import { useImperativeHandle, useRef, type ComponentType } from 'react';
import type { FieldPathByValue, FieldValues } from 'react-hook-form';
import type { TextEntryHandle } from '../text/TextEntry';
import { TextInput, type TextInputProps } from '../text/TextInput';
import { useField, type FieldSettings } from './useField';

type Props<Values extends FieldValues> = Omit<TextInputProps, 'value' | 'defaultValue'> &
  Omit<FieldSettings<Values, FieldPathByValue<Values, string | null | undefined>>, 'defaultValue'> & {
    /** Another input with the same props, such as `UrlInput`. */
    as?: ComponentType<TextInputProps>;
  };

/**
 * A `TextInput` bound to a form of `useForm`. Its own handlers run after the form's, and its own error shows while the
 * form has none. `<TextField form={form} name="email" rules={rules.email} {...KEYBOARDS.email} />`
 */
export function TextField<Values extends FieldValues>(props: Props<Values>) {
  const { form, name, rules, as: Input = TextInput, ref, ...inputProps } = props;
  const field = useField({ form, name, rules });
  const input = useRef<TextEntryHandle>(null);
  useImperativeHandle(ref, () => input.current!, []);
  useImperativeHandle(field.ref, () => input.current, []);

  return (
    <Input
      isRequired={field.isRequired}
      {...inputProps}
      ref={input}
      value={field.value ?? ''}
      hasError={field.hasError || inputProps.hasError}
      errorText={field.errorText ?? inputProps.errorText}
      onChangeText={(text) => {
        field.onChange(text as typeof field.value);
        inputProps.onChangeText?.(text);
      }}
      onBlur={(event) => {
        field.onBlur();
        inputProps.onBlur?.(event);
      }}
    />
  );
}
