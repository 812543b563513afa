import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface Operation {
  status: StatusType;
  error?: string;
  /** The ad, member or request that it was last asked for, where there are several. */
  askedFor?: string | number;
}

/**
 * The reducers of a request that has a field of the slice to itself. With `ownerOf`, an answer about another ad or
 * request than was last asked for is dropped.
 */
export const operationIn =
  <State extends object>(initialState: State) =>
  <Name extends keyof State, Key = unknown>(name: Name, ownerOf?: (payload: Key) => string) => ({
    ...requestAt<State, State[Name] & Operation, Key, unknown extends Key ? Key & void : Key>(
      (state) => [state[name] as State[Name] & Operation],
      { status: 'status', ownerOf },
    ),
    reset: (state: State): State => ({ ...state, [name]: initialState[name] }),
  });
