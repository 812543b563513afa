import type LibrarySheet from '@gorhom/bottom-sheet';
import { useEffect, useLayoutEffect, useRef, useState, type RefObject } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { Keyboard } from '@/platform/input/Keyboard';
import { useIsInFront } from '../../focus/useIsInFront';
import { LayerPortal } from './LayerPortal';
import { SheetSurface, SLIDE_MS, type SurfaceProps } from './SheetSurface';

export interface OpenSheetProps extends SurfaceProps {
  /** Neither a drag, nor the backdrop, nor the system's back closes it; back then leaves the screen. */
  isLocked?: boolean;
  /** False leaves in use what neither the sheet nor its backdrop covers. By default, true when it has a backdrop. */
  isModal?: boolean;
  'aria-label'?: string;
  onClosing?(): void;
  onClosed?(): void;
}

interface Props extends OpenSheetProps {
  sheetRef: RefObject<LibrarySheet | null>;
  isClosing: boolean;
  close(): void;
}

/** A sheet from its opening to the end of its way down. */
export function OpenSheet(props: Props) {
  const { sheetRef, isClosing, close, onClosing, onClosed, isLocked, 'aria-label': label, ...rest } = props;
  const { isModal = rest.backdropComponent !== null, ...surfaceProps } = rest;
  const { enablePanDownToClose = !isLocked, closeOnOverlayTap = !isLocked } = surfaceProps;
  const isFocused = useIsInFront();
  const hasRisen = useRef(false);
  const [hasSlidAway, setHasSlidAway] = useState(false);

  // The keyboard of the screen would cover the sheet, and that of the sheet the screen.
  const hideKeyboard = useEffectEvent(() => isModal && Keyboard.dismiss());
  useLayoutEffect(() => {
    if (!isFocused || isClosing) return;
    hideKeyboard();
    return () => void hideKeyboard();
  }, [isFocused, isClosing]);

  const reportClosing = useEffectEvent(() => onClosing?.());
  const reportClosed = useEffectEvent(() => onClosed?.());
  useEffect(() => {
    if (isClosing) reportClosing();
  }, [isClosing]);
  useEffect(() => {
    if (!isClosing) return;
    if (hasSlidAway || !hasRisen.current) return reportClosed();
    sheetRef.current?.forceClose();
    // The library says nothing when its slide is cut short.
    const timer = setTimeout(() => setHasSlidAway(true), 2 * SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isClosing, hasSlidAway, sheetRef]);

  return (
    <LayerPortal
      label={label}
      isModal={isModal}
      fillsBottom={surfaceProps.enableDynamicSizing}
      isClosing={isClosing}
      onBack={enablePanDownToClose ? close : undefined}
      onFailure={onClosed}
    >
      <SheetSurface
        {...surfaceProps}
        ref={sheetRef}
        enablePanDownToClose={enablePanDownToClose}
        closeOnOverlayTap={closeOnOverlayTap}
        close={close}
        onRise={() => (hasRisen.current = true)}
        onSlidAway={() => setHasSlidAway(true)}
      />
    </LayerPortal>
  );
}
