import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * A phone's keyboard puts a blank after the e-mail address that it suggests. The field shows what was typed, and its
 * owner only ever hears the address.
 */
export function useBareAddress({ keyboardType, value, onChangeText }: TextInputProps) {
  const [typedText, setTypedText] = useState('');
  if (keyboardType !== 'email-address') return { value, onChangeText };
  return {
    value: typedText.trim() === value ? typedText : value,
    onChangeText(text: string) {
      setTypedText(text);
      onChangeText?.(text.trim());
    },
  };
}
