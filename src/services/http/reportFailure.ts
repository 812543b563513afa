import type { ApiResponse } from '@/core/ApiResponse';
import { trackAPIFailure } from '@/tracking/trackAPIFailure';

/** The monitor that tells tracking of each failed call. */
export function reportFailure(response: ApiResponse) {
  if (response.ok) return;
  const { config, status, data } = response;
  trackAPIFailure(config?.url, status, data?.message, { ...config?.params });
}
