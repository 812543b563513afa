import type LibrarySheet from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { SheetHandle } from '../SheetHandle';
import { OpenSheet, type OpenSheetProps } from './OpenSheet';

export interface SheetProps extends OpenSheetProps {
  isVisible?: boolean;
  ref?: Ref<SheetHandle>;
}

interface SheetState {
  phase: 'closed' | 'open' | 'closing';
  openingCount: number;
  firstIndex?: number;
}

const startOpening = (state: SheetState, firstIndex?: number): SheetState =>
  state.phase === 'open' ? state : { phase: 'open', openingCount: state.openingCount + 1, firstIndex };
const startClosing = (state: SheetState): SheetState =>
  state.phase === 'open' ? { ...state, phase: 'closing' } : state;

/**
 * The engine under every kind of sheet. The library only slides and drags: each opening mounts a new sheet of its, and
 * whether one is there is decided here, since its own modal loses track when told to close too early or too often.
 */
export function Sheet({ ref, isVisible = false, onClosing, onClosed, ...props }: SheetProps) {
  const [state, setState] = useState<SheetState>({ phase: 'closed', openingCount: 0 });
  const [wasVisible, setWasVisible] = useState(false);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setState(isVisible ? startOpening(state) : startClosing(state));
  }

  const sheetRef = useRef<LibrarySheet>(null);
  const [handle] = useState<SheetHandle>(() => ({
    open: () => setState(startOpening),
    close: () => setState(startClosing),
    dismiss: () => setState(startClosing),
    snapToIndex(index) {
      setState((current) => (index < 0 ? startClosing(current) : startOpening(current, index)));
      sheetRef.current?.snapToIndex(index);
    },
  }));
  useImperativeHandle(ref, () => handle, [handle]);

  function finishClosing() {
    setState((current) => (current.openingCount === state.openingCount ? { ...current, phase: 'closed' } : current));
    onClosed?.();
  }

  return (
    state.phase !== 'closed' && (
      <OpenSheet
        key={state.openingCount}
        {...props}
        index={state.firstIndex ?? props.index}
        sheetRef={sheetRef}
        isClosing={state.phase === 'closing'}
        close={handle.close}
        onClosing={onClosing}
        onClosed={finishClosing}
      />
    )
  );
}
