import { useState } from 'react';
import { ControlledToggleSwitch, type ToggleSwitchRowProps } from './ControlledToggleSwitch';

/** Keeps its own value: `value` is only the first. */
export function UncontrolledToggleSwitch({ value: firstValue = false, onToggle, ...props }: ToggleSwitchRowProps) {
  const [value, setValue] = useState(firstValue);

  function toggle(next: boolean) {
    setValue(next);
    onToggle(next);
  }

  return <ControlledToggleSwitch {...props} value={value} onToggle={toggle} />;
}
