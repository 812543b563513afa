import { useRef, useState } from 'react';
import { useUpdate } from '../hooks/useUpdate';

const ENOUGH = 2;

interface Asked {
  rows: readonly unknown[];
  /** The pages before this request that brought no new row, one after the other. */
  nbFruitless: number;
}

/** A later page keeps the rows that were there; a first page replaces them. */
const isContinued = (former: readonly unknown[], rows: readonly unknown[]) =>
  former[0] === rows[0] && former.at(-1) === rows[former.length - 1];

/**
 * A service that always has a next page, but nothing more to show, would be asked without pause: two such pages running
 * end the list, until its first page is loaded again.
 */
export function useFruitlessPages<Item>(rows: readonly Item[], keyOf: (item: Item) => string, isFirstLoading: boolean) {
  const asked = useRef<Asked>(undefined);
  const [ended, setEnded] = useState<readonly Item[]>();

  /** Before a next page is asked for: false when there is no point in it. */
  function isWorthAsking() {
    const last = asked.current;
    let nbFruitless = 0;
    if (last && isContinued(last.rows, rows)) {
      const known = new Set((last.rows as readonly Item[]).map(keyOf));
      if (rows.slice(last.rows.length).every((row) => known.has(keyOf(row)))) nbFruitless = last.nbFruitless + 1;
    }
    if (nbFruitless >= ENOUGH) {
      setEnded(rows);
      return false;
    }
    asked.current = { rows, nbFruitless };
    return true;
  }

  // It may cut a next page short, which then wasn't fruitless.
  useUpdate(() => {
    if (isFirstLoading) asked.current = undefined;
  }, [isFirstLoading]);

  return { hasEnded: ended === rows, isWorthAsking };
}
