import { useInsertionEffect, useRef } from 'react';

/** Holds the latest value, so that a function handed to many memoised children can read it and stay the same. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
