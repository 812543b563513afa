/** Why a call failed. Workers use "UNKNOWN_ERROR" where they have no code of their own. */
export type ProblemCode =
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'NETWORK_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CANCEL_ERROR'
  | 'UNKNOWN_ERROR';

export interface Violation {
  propertyPath: string;
  title?: string;
  message?: string;
  type?: string;
}

/**
 * The body of a failed call. Which fields it has depends on the endpoint's format, and any call may end with the
 * bare `message` of a lost connection: so none of them is certain.
 */
export interface Problem {
  type?: string;
  title?: string;
  detail?: string;
  message?: string;
  message_key?: string;
  code?: number;
  status?: number;
  violations?: Violation[];
}

interface Exchange {
  /** Absent when no answer arrived. */
  status?: number;
  /** By lower-case name. */
  headers?: Record<string, string>;
  duration?: number;
  /**
   * How many entries the service sent, where the body is a list. The null ones aren't in `data`: a list that ends at a
   * short page goes by this.
   */
  sentCount?: number;
  /** The request as it was prepared. */
  config?: { url?: string; params?: Record<string, unknown> };
  originalError?: { name: string; message: string };
}

/** What every HTTP call yields: a failure is a value, never an exception. */
export type ApiResponse<Data = unknown> = Exchange &
  ({ ok: true; problem?: undefined; data?: Data } | { ok: false; problem: ProblemCode; data?: Problem });
