import { isRecord } from './isRecord';

export type DeepPartial<Value> = Value extends readonly unknown[] | Date
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: DeepPartial<Value[Key]> }
    : Value;

/** The named fields replace those of the state, also when they have no value. */
export const mergeStateRight = <State extends object>(state: State, fields: Partial<State>): State => ({
  ...state,
  ...fields,
});

/** Records merge field by field at every depth; lists, dates and plain values of the right side replace. */
export function mergeStateDeepRight<State>(state: State | undefined, fields: NoInfer<DeepPartial<State>>): State {
  if (!isRecord(state) || !isRecord(fields)) return fields as State;
  const merged: Record<string, unknown> = { ...state };
  for (const [key, value] of Object.entries(fields)) {
    // Parsed JSON can hold this key, and assigning it would swap the record's prototype.
    if (key !== '__proto__') merged[key] = mergeStateDeepRight<unknown>(merged[key], value);
  }
  return merged as State;
}
