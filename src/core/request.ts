import type { PayloadAction } from '@reduxjs/toolkit';
import type { StatusType } from './StatusType';

type Reducer<State, Payload> = (state: State, action: PayloadAction<Payload>) => void;

type ErrorOf<Entry> = 'error' extends keyof Entry
  ? Entry['error']
  : 'statusText' extends keyof Entry
    ? Entry['statusText']
    : unknown;

/** A record, a form or a press: for whom something is asked. */
type Owner = string | number | undefined;

interface Fields<Entry, Key = never> {
  /** The field that holds the status: `statusType` unless named. */
  status?: keyof Entry;
  /** The field that holds the error: `error` unless named. */
  error?: keyof Entry;
  /** What "no error" reads, where it is not undefined. */
  none?: '';
  /** The steps that clear the error: request and success unless said. */
  clearedBy?: StatusType[];
  /**
   * For one place that serves many records, one after the other: finds the owner in a payload. An answer that comes
   * for another one than was last asked for is dropped, so each must carry its own.
   */
  ownerOf?: (payload: Key) => Owner;
  /** The field that remembers the owner: `askedFor` unless named. */
  askedFor?: keyof Entry;
}

/** The reducers of one request that keeps its status and error in the entries which `at` finds for a payload. */
export function requestAt<State, Entry extends object, Key, Bare extends Key = Key>(
  at: (state: State, payload: Key) => Entry[],
  fields: Fields<Entry, Key> = {},
) {
  const { status = 'statusType' as keyof Entry, error = 'error', none, clearedBy = ['PENDING', 'RESOLVED'] } = fields;
  const { ownerOf, askedFor = 'askedFor' as keyof Entry } = fields;

  const step =
    (value: StatusType) =>
    <Payload extends Key = Bare>(
      write?: (entry: Entry, payload: Payload, state: State) => void,
    ): Reducer<State, NoInfer<Payload>> =>
    (state, { payload }) => {
      const owner = ownerOf?.(payload);
      for (const entry of at(state, payload)) {
        if (ownerOf && value === 'PENDING') Object.assign(entry, { [askedFor]: owner });
        else if (ownerOf && entry[askedFor] !== owner) continue;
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
  /** Where the request stands for this owner: that of another one is none of theirs. */
  const statusFor = (entry: Entry | undefined, owner: Owner) =>
    entry && owner !== undefined && entry[askedFor] === owner ? (entry[status] as StatusType) : 'IDLE';
  const isPendingFor = (entry: Entry | undefined, owner: Owner) => statusFor(entry, owner) === 'PENDING';
  return { pending: step('PENDING'), resolved: step('RESOLVED'), rejected, isPending, statusFor, isPendingFor };
}

/** The same for a slice that keeps them in its own fields. With `ownerOf`, `Key` is what its payloads have in common. */
export const request = <State extends object, Key = unknown>(fields?: Fields<State, Key>) =>
  requestAt<State, State, Key, unknown extends Key ? Key & void : Key>((state) => [state], fields);
