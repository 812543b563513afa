import type { Action } from '@reduxjs/toolkit';
import { buffers, type Channel, type Task } from 'redux-saga';
import { actionChannel, delay, spawn, take } from 'redux-saga/effects';
import type { Binding, Clients } from './bindings';
import { CurrentUserSlice } from './member/CurrentUserSlice';

export const QUIET_MS = 600;

interface Row extends Binding {
  /** In the table, whose order is also that in which the rows of one action start. */
  place: number;
  /** The last run of each key. A row without keys has one. */
  running: Map<unknown, Task>;
}

/** Finds the rows of an action by its type, and remembers them: an action costs the same however long the table is. */
function createRowFinder(rows: Row[]) {
  const families: { prefix: string; row: Row }[] = [];
  const byType = new Map<string, Row[]>();
  for (const row of rows) {
    for (const one of row.on) {
      if ('prefix' in one) families.push({ prefix: one.prefix, row });
      else if (!byType.get(one.type)?.push(row)) byType.set(one.type, [row]);
    }
  }

  const found = new Map<string, Row[]>();
  return (type: string) => {
    let matchingRows = found.get(type);
    if (!matchingRows) {
      const inFamilies = families.filter(({ prefix }) => type.startsWith(prefix)).map(({ row }) => row);
      const rowsOfType = new Set([...(byType.get(type) ?? []), ...inFamilies]);
      matchingRows = [...rowsOfType].sort((one, other) => one.place - other.place);
      found.set(type, matchingRows);
    }
    return matchingRows;
  };
}

/** A malformed action must not end the root task: its worker meets the same fault, and that is reported. */
function keyOf(row: Row, action: Action) {
  try {
    return row.keyOf?.(action);
  } catch {
    return undefined;
  }
}

/** The root task: runs the table of bindings for the life of the process. */
export function* root(bindings: Binding[], clients: Clients): Generator {
  const rowsOf = createRowFinder(bindings.map((binding, place) => ({ ...binding, place, running: new Map() })));
  let endingAtLogout: Task[] = [];

  // Every worker starts here, detached: what escapes it goes to the store's error handler and stops no other.
  function* launch(row: Row, worker: (...args: any[]) => unknown, ...args: unknown[]): Generator<unknown, Task> {
    const task = (yield spawn(worker, ...args)) as Task;
    if (row.endsAtLogout) endingAtLogout = [...endingAtLogout.filter((one) => one.isRunning()), task];
    return task;
  }

  const start = (row: Row, action: Action) =>
    launch(row, row.worker, ...row.clients.map((name) => clients[name]), action);

  function* startWhenQuiet(row: Row, action: Action): Generator {
    yield delay(QUIET_MS);
    yield* start(row, action);
  }

  // An action that a worker has once put skips the library's queue ever after: it may come while we start a worker.
  const actions = (yield actionChannel('*', buffers.expanding())) as Channel<Action>;

  while (true) {
    const action = (yield take(actions)) as Action;
    if (CurrentUserSlice.actions.logoutSuccess.match(action)) endingAtLogout.splice(0).forEach((one) => one.cancel());

    for (const row of rowsOf(action.type)) {
      if (row.isWanted?.(action) === false) continue;
      const key = keyOf(row, action);
      const lastRun = row.running.get(key);
      if (row.kind === 'first' && lastRun?.isRunning()) continue;
      if (row.kind === 'latest' || row.kind === 'quiet') lastRun?.cancel();
      for (const [other, task] of row.running) if (!task.isRunning()) row.running.delete(other);
      row.running.set(key, yield* row.kind === 'quiet' ? launch(row, startWhenQuiet, row, action) : start(row, action));
    }
  }
}
