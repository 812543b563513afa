import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { isIos } from '@/core/flavour';
import { useEffectEvent } from '@/core/useEffectEvent';
import { TextInput, type TextInputProps } from './TextInput';

/** A `TextInput` for a sheet, which on iOS rises with the keyboard while the field has the focus. */
export function ModalKeyboardAwareTextInput({ onFocus, onBlur, ...input }: TextInputProps) {
  const { animatedKeyboardState: keyboard } = useBottomSheetInternal();
  const followed = useRef<number>(undefined);

  function follow(target: number) {
    followed.current = target;
    keyboard.set({ ...keyboard.get(), target });
  }

  function release() {
    const own = followed.current;
    followed.current = undefined;
    // The next field of the sheet may have taken over already.
    if (own !== undefined && keyboard.get().target === own) keyboard.set({ ...keyboard.get(), target: undefined });
  }

  const releaseAtEnd = useEffectEvent(release);
  useEffect(() => () => releaseAtEnd(), []);

  return (
    <TextInput
      {...input}
      onFocus={(event) => {
        if (isIos()) follow(event.nativeEvent.target);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        release();
        onBlur?.(event);
      }}
    />
  );
}
