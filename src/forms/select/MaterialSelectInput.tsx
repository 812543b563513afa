import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { MaterialTextInput, type MaterialTextInputProps } from '../text/MaterialTextInput';
import { useListChoice, type ListChoice } from './useListChoice';

type FieldProps = Omit<MaterialTextInputProps, 'value' | 'onChange' | 'onPress'>;

export type MaterialSelectInputProps<Item> = ListChoice<Item> & FieldProps;

/** A `MaterialTextInput` that opens a list over the whole screen. */
export function MaterialSelectInput<Item>(props: MaterialSelectInputProps<Item>) {
  const { field, list } = useListChoice<Item, FieldProps>(props, props.placeholder);
  return (
    <>
      <FocusedStatusBar />
      <MaterialTextInput {...field} />
      {list}
    </>
  );
}
