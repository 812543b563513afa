import { useRef } from 'react';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { TextInput, type TextInputProps } from '../text/TextInput';
import { SelectInputModal, type SelectOption } from './SelectInputModal';

interface Props<Value> extends Omit<TextInputProps, 'value' | 'onChange' | 'onPress'> {
  data: readonly SelectOption<Value>[];
  value?: NoInfer<Value> | null;
  onChange?(value: NoInfer<Value>): void;
  /** The title of the sheet, where it isn't `label`. */
  modalLabel?: string;
}

/** A `TextInput` that opens a sheet of options. */
export function Select<Value extends string | number>({ data, value, onChange, modalLabel, ...field }: Props<Value>) {
  const sheet = useRef<SheetHandle>(null);
  const chosen = data.find((option) => option.value === value);

  function choose(next: Value) {
    onChange?.(next);
    sheet.current?.close();
  }

  return (
    <>
      <TextInput {...field} value={chosen?.label ?? ''} onPress={() => sheet.current?.open()} />
      <SelectInputModal ref={sheet} title={modalLabel ?? field.label} options={data} value={value} onChange={choose} />
    </>
  );
}
