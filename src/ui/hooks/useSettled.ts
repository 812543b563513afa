import { useEffect, useState } from 'react';

/** The value once it has stopped changing: what to search for while someone types. */
export function useSettled<Value>(value: Value, milliseconds = 400) {
  const [debouncedValue, setDebouncedValue] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setDebouncedValue(() => value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return debouncedValue;
}
