import type { ComponentType } from 'react';
import type { FieldOptions } from './FieldOptions';
import { FormFieldContext } from './useFormFieldContext';
import { useStoredField } from './useStoredField';

/** What the input of a bound field receives. */
export interface BoundInputProps<Value> {
  name?: string;
  dependency?: unknown;
  value?: Value;
  onChange(value: Value): void;
  onBlur?(): void;
  errorMessage?: string;
  isRequired?: boolean;
}

export type OwnProps<Props> = Partial<Omit<Props, keyof BoundInputProps<unknown>>>;
export type ValueOf<Props> = Props extends { onChange?(value: infer Value): void } ? Value : never;

interface FieldDefinition<Name extends string, Props> {
  name: Name;
  component: ComponentType<Props>;
  options?: NoInfer<FieldOptions<Name, ValueOf<Props>>>;
  /** As a function, it is asked at every render: texts then follow the language. */
  additionalProps?: NoInfer<OwnProps<Props> | (() => OwnProps<Props>)>;
}

/**
 * A field that is defined once, tied to the store, and listed by any screen inside its `FormProvider`.
 * A form that lives on one screen needs only `TextField` and `Field`.
 */
export function withFormField<Name extends string, Props>(definition: FieldDefinition<Name, Props>) {
  const { name, component: Input, options = {}, additionalProps } = definition;

  function BoundField({ onValueChanged, ...ownProps }: OwnProps<Props> & { onValueChanged?(): void }) {
    const { context, dependency, onChange, ...field } = useStoredField(name, options as FieldOptions);
    const definedProps = typeof additionalProps === 'function' ? additionalProps() : additionalProps;

    function change(value: unknown) {
      onValueChanged?.();
      onChange(value);
    }

    return (
      <FormFieldContext value={context}>
        <Input
          {...({ name, dependency, ...definedProps, ...ownProps, ...field, onChange: change } as unknown as Props &
            object)}
        />
      </FormFieldContext>
    );
  }
  // Screens key the fields that they list by their display names.
  return Object.assign(BoundField, { displayName: `${name}ControlledField`, options });
}
