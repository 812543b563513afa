import { useMemo, useState } from 'react';

/** The flag of one sheet. For several, see `useSheets`. */
export function useModal(isVisibleAtStart = false) {
  const [isVisible, setIsVisible] = useState(isVisibleAtStart);
  const switches = useMemo(() => ({ open: () => setIsVisible(true), handleClose: () => setIsVisible(false) }), []);
  return { isVisible, ...switches };
}
