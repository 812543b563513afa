import { TextInput, type TextInputProps } from '../text/TextInput';
import { useListChoice, type ListChoice } from './useListChoice';

type FieldProps = Omit<TextInputProps, 'value' | 'onChange' | 'onPress'>;

export type FilterableSelectProps<Item> = ListChoice<Item> & FieldProps;

/** A `TextInput` that opens a list over the whole screen. */
export function FilterableSelect<Item>(props: FilterableSelectProps<Item>) {
  const { field, list } = useListChoice<Item, FieldProps>(props, props.label ?? props.placeholder);
  return (
    <>
      <TextInput {...field} />
      {list}
    </>
  );
}
