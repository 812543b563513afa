import { useState } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';

/**
 * What a member is editing in a sheet. Held outside the sheet's content it outlives a dismissal, and it starts again
 * whenever `value` changes to one that `isTaken`.
 */
export function useDraft<Value>(value: Value, isTaken: (value: Value) => boolean = () => true) {
  const [draft, setDraft] = useState(value);
  const [source, setSource] = useState(value);
  if (!isDeepEqual(value, source)) {
    setSource(value);
    if (isTaken(value)) setDraft(value);
  }
  return [draft, setDraft] as const;
}
