import type { ApiResponse } from '@/core/ApiResponse';
import { buildSettings } from '@/platform/settings/buildSettings';
import { bareApi } from '../upload/bareApi';

export interface InternalVersionIndexResponse {
  /** The latest internal build. */
  result?: { commitHash?: string | null } | null;
}

/** The index of the staff's builds: a JSON file, which may lie on any host and so gets no session. */
export const INTERNAL_VERSION_API = {
  async get(): Promise<ApiResponse<InternalVersionIndexResponse>> {
    const url = buildSettings.INTERNAL_BUILD_INDEX_URL;
    return url ? bareApi.get(url) : { ok: false, problem: 'UNKNOWN_ERROR' };
  },
};

export type InternalVersionClient = typeof INTERNAL_VERSION_API;
