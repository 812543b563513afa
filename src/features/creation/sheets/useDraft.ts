import { useState } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';

/**
 * What a member is editing in a sheet. Held outside the sheet's content it outlives a dismissal. It follows `value`, if
 * that `isFollowed`, until it is edited: the ad may be read again while someone types. The third result says that the
 * draft is confirmed, and starts this over.
 */
export function useDraft<Value>(value: Value, isFollowed: (value: Value) => boolean = () => true) {
  const [draft, setDraft] = useState(value);
  const [source, setSource] = useState(value);
  if (!isDeepEqual(value, source)) {
    setSource(value);
    if (isFollowed(value) && isDeepEqual(draft, source)) setDraft(value);
  }
  return [draft, setDraft, () => setSource(draft)] as const;
}
