import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { isIos } from '@/core/flavour';
import { TextInput, type TextInputProps } from './TextInput';

/** A `TextInput` for a sheet, which on iOS rises with the keyboard of its fields. */
export function ModalKeyboardAwareTextInput({ onFocus, ...input }: TextInputProps) {
  const { animatedKeyboardState } = useBottomSheetInternal();

  // Changed where the sheet itself does: a copy made here could put back the state from before the keyboard came.
  function setKeyboardTarget(target: number) {
    animatedKeyboardState.modify((state) => {
      'worklet';
      state.target = target;
      return state;
    });
  }

  return (
    <TextInput
      {...input}
      onFocus={(event) => {
        if (isIos()) setKeyboardTarget(event.nativeEvent.target);
        onFocus?.(event);
      }}
    />
  );
}
