import { oneOf } from '@/core/wireEnum';

/** A state as the service sends it. An empty `context` may come as a list. */
export interface StatusResponse<Context = object> {
  type?: string;
  context?: Context | null;
}

/** Both directions of a state that the service wraps in a record, and the application holds bare. */
export const wrappedStatus = <Enum extends Record<string, string>>(values: Enum) => ({
  normalize: (status?: StatusResponse | null) => oneOf(values)(status?.type),
  toResponse: (status: unknown) => ({ type: oneOf(values, 'unknown' as const)(status) }),
});
