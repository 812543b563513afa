import type { PayloadAction } from '@reduxjs/toolkit';
import type { StatusType } from './StatusType';

type Reducer<State, Payload> = (state: State, action: PayloadAction<Payload>) => void;

type ErrorOf<Entry> = 'error' extends keyof Entry
  ? Entry['error']
  : 'statusText' extends keyof Entry
    ? Entry['statusText']
    : unknown;

interface Fields<Entry> {
  /** The field that holds the status: `statusType` unless named. */
  status?: keyof Entry;
  /** The field that holds the error: `error` unless named. */
  error?: keyof Entry;
  /** What "no error" reads, where it is not undefined. */
  none?: '';
  /** The steps that clear the error: request and success unless said. */
  clearedBy?: StatusType[];
}

/** The reducers of one request that keeps its status and error in the entries which `at` finds for a payload. */
export function requestAt<State, Entry extends object, Key, Bare extends Key = Key>(
  at: (state: State, payload: Key) => Entry[],
  fields: Fields<Entry> = {},
) {
  const { status = 'statusType' as keyof Entry, error = 'error', none, clearedBy = ['PENDING', 'RESOLVED'] } = fields;

  const step =
    (value: StatusType) =>
    <Payload extends Key = Bare>(
      write?: (entry: Entry, payload: Payload, state: State) => void,
    ): Reducer<State, NoInfer<Payload>> =>
    (state, { payload }) => {
      for (const entry of at(state, payload)) {
        Object.assign(entry, { [status]: value }, clearedBy.includes(value) && { [error]: none });
        write?.(entry, payload as Payload, state);
      }
    };

  function rejected(): Reducer<State, Key & { error?: ErrorOf<Entry> }>;
  function rejected<Payload extends Key>(errorOf: (payload: Payload) => unknown): Reducer<State, NoInfer<Payload>>;
  function rejected(errorOf = (payload: any) => payload.error): Reducer<State, any> {
    return step('REJECTED')((entry, payload) => Object.assign(entry, { [error]: errorOf(payload) }));
  }

  const isPending = (entry?: Entry) => entry?.[status] === 'PENDING';
  return { pending: step('PENDING'), resolved: step('RESOLVED'), rejected, isPending };
}

/** The same for a slice that keeps them in its own fields. */
export const request = <State extends object>(fields?: Fields<State>) =>
  requestAt<State, State, unknown, void>((state) => [state], fields);
