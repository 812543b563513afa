import { useRef, useState } from 'react';
import { useUpdate } from '../hooks/useUpdate';

const MAX_FRUITLESS_PAGES = 2;

interface PageRequest {
  rows: readonly unknown[];
  /** The pages before this request that brought no new row, one after the other. */
  nbFruitless: number;
}

/** A later page keeps the rows that were there; a first page replaces them. */
const isContinued = (formerRows: readonly unknown[], rows: readonly unknown[]) =>
  formerRows[0] === rows[0] && formerRows.at(-1) === rows[formerRows.length - 1];

/**
 * A service that always has a next page, but nothing more to show, would be asked without pause: two such pages running
 * end the list, until its first page is loaded again.
 */
export function useFruitlessPages<Item>(rows: readonly Item[], keyOf: (item: Item) => string, isFirstLoading: boolean) {
  const lastRequest = useRef<PageRequest>(undefined);
  const [endedRows, setEndedRows] = useState<readonly Item[]>();

  /** Before a next page is asked for: false when there is no point in it. */
  function isWorthAsking() {
    const previousRequest = lastRequest.current;
    let nbFruitless = 0;
    if (previousRequest && isContinued(previousRequest.rows, rows)) {
      const knownKeys = new Set((previousRequest.rows as readonly Item[]).map(keyOf));
      if (rows.slice(previousRequest.rows.length).every((row) => knownKeys.has(keyOf(row))))
        nbFruitless = previousRequest.nbFruitless + 1;
    }
    if (nbFruitless >= MAX_FRUITLESS_PAGES) {
      setEndedRows(rows);
      return false;
    }
    lastRequest.current = { rows, nbFruitless };
    return true;
  }

  // It may cut a next page short, which then wasn't fruitless.
  useUpdate(() => {
    if (isFirstLoading) lastRequest.current = undefined;
  }, [isFirstLoading]);

  return { hasEnded: endedRows === rows, isWorthAsking };
}
