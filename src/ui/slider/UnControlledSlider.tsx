import { useState } from 'react';
import { ControlledSlider, type ControlledSliderProps } from './ControlledSlider';

export interface UnControlledSliderProps extends Omit<ControlledSliderProps, 'values' | 'onChanged'> {
  /** Read once. */
  defaultValues?: readonly number[];
}

/** Keeps its own values, and speaks only through `onValuesChangeFinish`. */
export function UnControlledSlider({ defaultValues, ...props }: UnControlledSliderProps) {
  const [values, setValues] = useState(defaultValues);
  return <ControlledSlider {...props} values={values} onChanged={setValues} />;
}
