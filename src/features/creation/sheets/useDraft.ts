import { useState } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';

/**
 * What a member is editing in a sheet. Held outside the sheet's content it outlives a dismissal. It follows each `value`
 * that `isFollowed`, until it is edited: the ad may be read again while someone types. The third result says that the
 * draft is confirmed, which starts this over even if it doesn't come back as the value.
 */
export function useDraft<Value>(value: Value, isFollowed: (value: Value) => boolean = () => true) {
  const [draft, setDraft] = useState(value);
  const [source, setSource] = useState(value);
  if (isFollowed(value) && !isDeepEqual(value, source)) {
    setSource(value);
    if (isDeepEqual(draft, source)) setDraft(value);
  }
  return [draft, setDraft, () => setSource(draft)] as const;
}
