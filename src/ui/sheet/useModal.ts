import { useMemo, useState } from 'react';

/** The flag of one sheet. For several, see `useSheets`. */
export function useModal(isVisibleAtStart = false) {
  const [isVisible, setIsVisible] = useState(isVisibleAtStart);
  const actions = useMemo(() => ({ open: () => setIsVisible(true), handleClose: () => setIsVisible(false) }), []);
  return { isVisible, ...actions };
}
