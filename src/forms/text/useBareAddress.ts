import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * A phone's keyboard puts a blank after the e-mail address that it suggests. The field shows what was typed, and its
 * owner only ever hears the address.
 */
export function useBareAddress({ keyboardType, value, onChangeText }: TextInputProps) {
  const [typed, setTyped] = useState('');
  if (keyboardType !== 'email-address') return { value, onChangeText };
  return {
    value: typed.trim() === value ? typed : value,
    onChangeText(text: string) {
      setTyped(text);
      onChangeText?.(text.trim());
    },
  };
}
