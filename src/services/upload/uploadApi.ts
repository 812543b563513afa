import { logger } from '@/core/logger';
import { buildSettings } from '@/platform/settings/buildSettings';
import { createHttpClient, type HeaderValues } from '../http/createHttpClient';
import { serviceDefaults } from '../http/serviceDefaults';

export interface UploadOptions {
  onUploadProgress?(progress: { loaded: number; total?: number }): void;
  /** Aborting it ends the call with the problem "CANCEL_ERROR". */
  signal?: AbortSignal;
  headers?: HeaderValues;
}

// Android counts the whole call, and photos share the line: on a slow one, half a minute would let none of them through.
const TIMEOUT_MS = 120_000;

const http = createHttpClient(
  { ...serviceDefaults, timeout: TIMEOUT_MS },
  { monitors: [(response) => logger.debug(`[###### ${response.config?.url} ######]`, response)] },
);

/** The outside service that stores pictures. It is told nothing of the member. */
export const uploadApi = {
  /** Answers the id of each stored file by the name of its field. */
  upload: ({ headers, ...options }: UploadOptions, form: FormData) =>
    http.post<Record<string, string | undefined>>('', form, {
      ...options,
      baseURL: `${buildSettings.UPLOAD_CARE_URL}/base/`,
      headers: { 'Content-Type': 'multipart/form-data', ...headers },
    }),
};

export type UploadClient = typeof uploadApi;
