import { useId, useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, TextInputKeyPressEvent, ViewStyle } from 'react-native';
import type { DateParts } from '../rules/DateParts';
import type { TextEntryHandle, TextEntryProps } from '../text/TextEntry';

type Part = keyof DateParts;

const BOXES: Record<Part, { digits: number; max: number; previous?: Part; next?: Part }> = {
  day: { digits: 2, max: 31, next: 'month' },
  month: { digits: 2, max: 12, previous: 'day', next: 'year' },
  year: { digits: 4, max: 9999, previous: 'month' },
};

export const DATE_PARTS = ['day', 'month', 'year'] as const;

export interface DateBoxesProps {
  value?: Partial<DateParts> | null;
  onChange?(value: DateParts): void;
  /** When the focus leaves the date, not when it goes from box to box. */
  onBlur?(): void;
  hasError?: boolean;
  errorMessage?: string;
  isRequired?: boolean;
  hasAutoFocus?: boolean;
  /** Lets the phone offer the member's own. */
  isBirthdate?: boolean;
  /** For every box. */
  textInputProps?: Omit<TextEntryProps, 'ref' | 'style'>;
  style?: StyleProp<ViewStyle>;
  /** The first box. */
  ref?: Ref<TextEntryHandle>;
}

/** The typing rules of a date in boxes. Whether the date exists is for the form's rules to say. */
export function useDateBoxes({ ref, ...props }: DateBoxesProps, shownParts: readonly Part[] = DATE_PARTS) {
  const { value, onChange, onBlur, errorMessage, isRequired, hasAutoFocus, isBirthdate, textInputProps } = props;
  const date = { day: value?.day ?? '', month: value?.month ?? '', year: value?.year ?? '' };
  const messageId = useId();
  const boxes = useRef<Partial<Record<Part, TextEntryHandle | null>>>({});
  const [firstPart] = shownParts;
  useImperativeHandle(ref, () => boxes.current[firstPart]!, [firstPart]);

  function changePart(part: Part, typed: string) {
    const { digits, max, next } = BOXES[part];
    if (!/^\d*$/.test(typed) || typed.length > digits || Number(typed) > max) return;
    // No day starts with 4, no month with 2: such a digit is the whole number.
    const text = next && Number(typed) * 10 > max ? typed.padStart(digits, '0') : typed;
    onChange?.({ ...date, [part]: text });
    if (next && text.length === digits) boxes.current[next]?.focus();
  }

  function handleKeyPress(part: Part, event: TextInputKeyPressEvent) {
    const { previous } = BOXES[part];
    if (!previous || date[part] || event.nativeEvent.key !== 'Backspace') return;
    // A browser would go on to delete in the box that now has the focus.
    event.preventDefault();
    boxes.current[previous]?.focus();
  }

  // The next box takes the focus only after this one has lost it.
  const blurUnlessInside = () =>
    setTimeout(() => shownParts.some((part) => boxes.current[part]?.isFocused()) || onBlur?.());

  const boxOf = (part: Part) => ({
    part,
    changeText: (text: string) => changePart(part, text),
    /** Both kinds of text input take these. */
    boxProps: {
      ref: (handle: TextEntryHandle | null) => void (boxes.current[part] = handle),
      value: date[part],
      keyboardType: 'number-pad' as const,
      isRequired,
      description: { id: messageId, text: errorMessage },
      onBlur: onBlur && blurUnlessInside,
    },
    /** These are the platform field's. */
    entryProps: {
      autoCapitalize: 'none',
      // Phones and browsers all know these hints, though the types don't.
      autoComplete: (isBirthdate ? `bday-${part}` : 'off') as TextEntryProps['autoComplete'],
      ...textInputProps,
      autoFocus: part === 'day' && hasAutoFocus,
      onKeyPress: (event) => handleKeyPress(part, event),
    } satisfies TextEntryProps,
  });

  return { boxes: shownParts.map(boxOf), message: { id: messageId, text: errorMessage } };
}
