import type { ReactNode } from 'react';
import { RadioButton } from './RadioButton';
import { RadioButtonGroupContext, withRadioGroupContext } from './withRadioGroupContext';

interface Props<Value> {
  value?: Value | null;
  /** Only for another value: a second touch unselects nothing. */
  onChange?(value: Value): void;
  children: ReactNode;
}

function RGroup<Value>({ value, onChange, children }: Props<Value>) {
  const group = { selectedVal: value, setSelectedVal: (next: Value) => next !== value && onChange?.(next) };
  return <RadioButtonGroupContext value={group}>{children}</RadioButtonGroupContext>;
}

/** A `Group` draws nothing of its own, and holds one `Button` an option. */
export const RadioButtonGroup = { Group: RGroup, Button: withRadioGroupContext(RadioButton) };
