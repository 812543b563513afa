import { useUpdate } from '@/ui/hooks/useUpdate';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useModal } from '@/ui/sheet/useModal';
import { MaterialTextInput, type MaterialTextInputProps } from '../text/MaterialTextInput';

interface Props<Value> extends Omit<MaterialTextInputProps, 'value' | 'onChange' | 'onPress'> {
  options: readonly { value: Value; text: string; onPress(value: Value): void }[];
  value?: Value | null;
  /** After every answer of the sheet, also when it was dismissed. */
  onSubmit(): void;
}

/** A `MaterialTextInput` that opens a list of actions. */
export function MaterialActionSheetInput<Value>({ options, value, onSubmit, ...field }: Props<Value>) {
  const { isVisible, open, handleClose } = useModal();
  const items = options.map((option) => ({
    text: option.text,
    action() {
      option.onPress(option.value);
      handleClose();
    },
  }));

  // Callers focus their next field. That waits until the sheet has put the keyboard away and let go of the screen.
  useUpdate(() => {
    if (isVisible) return;
    const timer = setTimeout(() => onSubmit());
    return () => clearTimeout(timer);
  }, [isVisible]);

  return (
    <>
      <MaterialTextInput {...field} value={options.find((option) => option.value === value)?.text} onPress={open} />
      <BottomSheetActions aria-label={field.placeholder} isVisible={isVisible} onClose={handleClose} items={items} />
    </>
  );
}
