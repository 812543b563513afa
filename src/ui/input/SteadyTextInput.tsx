import { useLayoutEffect, useState, type Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useEffectEvent } from '@/core/useEffectEvent';

/**
 * The platform's text field, for an owner whose answer may come a drawing late: a screen that holds the text of a field
 * in a sheet is drawn before the sheet. In between, the platform would put the former text back, and a phone's keyboard
 * then doubles letters or loses its place.
 */
export function SteadyTextInput({ value, onChangeText, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const [typed, setTyped] = useState<{ text: string; over: string }>();
  const isAwaited = typed?.over === value;
  if (typed && !isAwaited) setTyped(undefined);
  // An owner who has left its text as it was by the next drawing doesn't take this one.
  const giveUp = useEffectEvent(() => setTyped(undefined));
  useLayoutEffect(giveUp, [typed, giveUp]);

  return (
    <TextInput
      {...props}
      value={typed && isAwaited ? typed.text : value}
      onChangeText={(text) => {
        if (value !== undefined) setTyped({ text, over: value });
        onChangeText?.(text);
      }}
    />
  );
}
