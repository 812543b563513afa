import { COLORS } from '@/theme/tokens';

export interface InputStateProps {
  hasError?: boolean;
  errorText?: string;
  isHighlighted?: boolean;
  highlightText?: string;
  isDisabled?: boolean;
}

/** The colour of a plain input's line, and its message. An error comes first; a disabled input shows neither state. */
export function inputState({ hasError, errorText, isHighlighted, highlightText, isDisabled }: InputStateProps) {
  const states = [
    { isOn: hasError, text: errorText, color: COLORS.ERROR },
    { isOn: isHighlighted, text: highlightText, color: COLORS.BRAND },
  ].filter(({ isOn }) => isOn && !isDisabled);
  return { lineColor: states[0]?.color ?? COLORS.GREY_2, message: states.find(({ text }) => text) };
}
