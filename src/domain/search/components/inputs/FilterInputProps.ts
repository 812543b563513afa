import type { ReactNode } from 'react';

/** An input that opens a page or a sheet. The caller keeps the value. */
export interface FilterInputProps<Value, Reported = Value | undefined> {
  value?: Value;
  onChange(value: Reported): void;
  /** What opens it, in place of its own pill or fields. */
  renderInputComponent?(value: Value | undefined, open: () => void): ReactNode;
}
