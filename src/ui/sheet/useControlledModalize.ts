import { useEffect, useRef, type RefObject } from 'react';
import type { SheetHandle } from './SheetHandle';

/**
 * Binds a flag to a sheet that offers only `open` and `close`; those of the kit take `isVisible` themselves.
 * The caller clears the returned marker when the sheet closes, so that it isn't closed a second time.
 */
export function useControlledModalize(
  sheet: RefObject<Pick<SheetHandle, 'open' | 'close'> | null>,
  isVisible: boolean,
) {
  const isOpen = useRef(isVisible);
  useEffect(() => {
    if (!isVisible && !isOpen.current) return;
    isOpen.current = isVisible;
    if (isVisible) sheet.current?.open();
    else sheet.current?.close();
  }, [sheet, isVisible]);
  return isOpen;
}
