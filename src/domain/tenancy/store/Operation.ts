import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface Operation {
  status: StatusType;
  error?: string;
}

/** The reducers of a request that has a field of the slice to itself. */
export const operationIn =
  <State extends object>(initialState: State) =>
  <Name extends keyof State>(name: Name) => ({
    ...requestAt<State, State[Name] & Operation, unknown, void>((state) => [state[name] as State[Name] & Operation], {
      status: 'status',
    }),
    reset: (state: State): State => ({ ...state, [name]: initialState[name] }),
  });
