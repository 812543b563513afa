import { useCallback, useState } from 'react';

/** A state whose setter asks the guard first; only `false` refuses the value. */
export function useProxy<Value>(initial: Value, guard: (value: Value) => unknown) {
  const [value, setValue] = useState(initial);
  const set = useCallback(
    (next: Value) => {
      if (guard(next) !== false) setValue(next);
    },
    [guard],
  );
  return [value, set] as const;
}
