import { KEYBOARDS } from './KEYBOARDS';
import { TextInput, type TextInputProps } from './TextInput';

const SCHEME = 'https://';

/** Offers the start of a web address on focus, and takes it back if nothing was added. */
export function UrlInput(props: TextInputProps) {
  const { value, onChangeText } = props;
  return (
    <TextInput
      {...KEYBOARDS.url}
      {...props}
      onFocus={() => value || onChangeText?.(SCHEME)}
      onBlur={() => value === SCHEME && onChangeText?.('')}
    />
  );
}
