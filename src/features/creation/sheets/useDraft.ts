import { useState } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';

/**
 * What a member is editing in a sheet. Held outside the sheet's content it outlives a dismissal. It follows `value`, if
 * that `isTaken`, until it is edited: the ad may be read again while someone types. `settle` ends that, for a confirmation.
 */
export function useDraft<Value>(value: Value, isTaken: (value: Value) => boolean = () => true) {
  const [draft, setDraft] = useState(value);
  const [source, setSource] = useState(value);
  if (!isDeepEqual(value, source)) {
    setSource(value);
    if (isTaken(value) && isDeepEqual(draft, source)) setDraft(value);
  }
  return [draft, setDraft, () => setSource(draft)] as const;
}
