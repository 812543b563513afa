import { KEYBOARDS } from './KEYBOARDS';
import { TextInput, type TextInputProps } from './TextInput';

const SCHEME = 'https://';
const SCHEME_BEFORE_ANOTHER = new RegExp(`^${SCHEME}\\s*(?=[a-z][a-z\\d+.-]*://)`, 'i');

/** Offers the start of a web address on focus, and takes it back if nothing was added, or an address with its own. */
export function UrlInput(props: TextInputProps) {
  const { value, onChangeText } = props;
  return (
    <TextInput
      {...KEYBOARDS.url}
      {...props}
      onChangeText={(text) => onChangeText?.(text.replace(SCHEME_BEFORE_ANOTHER, ''))}
      onFocus={() => value || onChangeText?.(SCHEME)}
      onBlur={() => value === SCHEME && onChangeText?.('')}
    />
  );
}
