import type { ReactNode } from 'react';
import type { FieldValues, Path, PathValue } from 'react-hook-form';
import { useField, type FieldProps, type FieldSettings } from './useField';

interface Props<Values extends FieldValues, Name extends Path<Values>> extends FieldSettings<Values, Name> {
  children(field: FieldProps<PathValue<Values, Name>>): ReactNode;
}

/**
 * Binds any input, on a screen or in a sheet; a change draws only that input again.
 * `<Field form={form} name="birthdate" rules={rules.birthdate}>{(field) => <DateInput {...field} />}</Field>`
 */
export function Field<Values extends FieldValues, Name extends Path<Values>>(props: Props<Values, Name>) {
  return props.children(useField(props));
}
