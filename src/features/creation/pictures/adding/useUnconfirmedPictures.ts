import { useState } from 'react';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { useTimeout } from '@/ui/hooks/useTimeout';

const LIMIT_MESSAGE_MS = 3000;

/** The pictures that the camera holds until they are confirmed. A limit of 0 is none. */
export function useUnconfirmedPictures(atOpening: readonly PictureItem[], limit: number) {
  const [pictures, setPictures] = useState(atOpening);
  const [nbAwaited, setNbAwaited] = useState(0);
  const [hasChanged, setChanged] = useState(false);
  const [showsLimit, setShowsLimit] = useState(false);
  useTimeout(() => setShowsLimit(false), showsLimit && LIMIT_MESSAGE_MS);

  const isFull = limit > 0 && pictures.length >= limit;

  function change(next: (now: readonly PictureItem[]) => PictureItem[]) {
    setPictures(next);
    setChanged(true);
  }

  /** At the limit it shows the message instead. `get` deals with its own failure. */
  async function add(get: () => Promise<PictureItem[]>) {
    if (isFull) return setShowsLimit(true);
    setNbAwaited((count) => count + 1);
    const added = await get();
    if (added.length) change((now) => [...now, ...added]);
    setNbAwaited((count) => count - 1);
  }

  const remove = ({ key }: PictureItem) => change((now) => now.filter((one) => one.key !== key));

  return { pictures, isFull, showsLimit, hasChanged, isAwaiting: nbAwaited > 0, add, remove };
}
