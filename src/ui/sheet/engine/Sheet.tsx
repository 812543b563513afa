import type LibrarySheet from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { SheetHandle } from '../SheetHandle';
import { Opening, type OpeningProps } from './Opening';

export interface SheetProps extends OpeningProps {
  isVisible?: boolean;
  ref?: Ref<SheetHandle>;
}

interface Life {
  phase: 'closed' | 'open' | 'closing';
  openings: number;
  firstIndex?: number;
}

const opened = (life: Life, firstIndex?: number): Life =>
  life.phase === 'open' ? life : { phase: 'open', openings: life.openings + 1, firstIndex };
const closing = (life: Life): Life => (life.phase === 'open' ? { ...life, phase: 'closing' } : life);

/**
 * The engine under every kind of sheet. The library only slides and drags: each opening mounts a new sheet of its, and
 * whether one is there is decided here, since its own modal loses track when told to close too early or too often.
 */
export function Sheet({ ref, isVisible = false, onClosing, onClosed, ...props }: SheetProps) {
  const [life, setLife] = useState<Life>({ phase: 'closed', openings: 0 });
  const [wasVisible, setWasVisible] = useState(false);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setLife(isVisible ? opened(life) : closing(life));
  }

  const library = useRef<LibrarySheet>(null);
  const [handle] = useState<SheetHandle>(() => ({
    open: () => setLife(opened),
    close: () => setLife(closing),
    dismiss: () => setLife(closing),
    snapToIndex(index) {
      setLife((now) => (index < 0 ? closing(now) : opened(now, index)));
      library.current?.snapToIndex(index);
    },
  }));
  useImperativeHandle(ref, () => handle, [handle]);

  function end() {
    setLife((now) => (now.openings === life.openings ? { ...now, phase: 'closed' } : now));
    onClosed?.();
  }

  return (
    life.phase !== 'closed' && (
      <Opening
        key={life.openings}
        {...props}
        index={life.firstIndex ?? props.index}
        library={library}
        isClosing={life.phase === 'closing'}
        close={handle.close}
        onClosing={onClosing}
        onClosed={end}
      />
    )
  );
}
