/*
 * Passes the failed calls on to tracking and lets the successful ones go by.
 */
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { trackAPIFailure } from '@/tracking/trackAPIFailure';

type MessageOf = (body?: Problem) => string | undefined;

/** The monitor that tells tracking of each failed call. */
export function reportFailure(response: ApiResponse, messageOf: MessageOf = (body) => body?.message) {
  if (response.ok) return;
  const { config, status, data } = response;
  // Spreading undefined gives `{}`, so a call without a query reports an empty object.
  trackAPIFailure(config?.url, status, messageOf(data), { ...config?.params });
}
