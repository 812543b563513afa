import type { ComponentProps } from 'react';
import type { FieldPathByValue } from 'react-hook-form';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';

/** The field "email" of a form that is checked when it is submitted: any typing takes the form's messages away. */
export function EmailField<Values extends { email: string }>(
  props: Omit<ComponentProps<typeof TextField<Values>>, 'name'>,
) {
  return (
    <TextField
      name={'email' as FieldPathByValue<Values, string | null | undefined>}
      rules={rules.email}
      {...KEYBOARDS.email}
      keepsMessageRoom
      onChangeText={() => props.form.clearErrors()}
      {...props}
    />
  );
}
