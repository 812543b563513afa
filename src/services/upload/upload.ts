import { ask } from '@/core/ask';
import { storeAccess } from '@/core/storeAccess';
import { apiT } from '../texts';
import { createUploadForm } from './createUploadForm';
import { getUcareLink } from './getUcareLink';
import type { UploadClient, UploadOptions } from './uploadApi';
import { UploadCareSlice } from './UploadCareSlice';

const { actions } = UploadCareSlice;

export function* upload(client: UploadClient, { payload: { picture } }: ReturnType<typeof actions.upload>) {
  const request = new AbortController();
  const options: UploadOptions = {
    signal: request.signal,
    onUploadProgress({ loaded, total }) {
      if (!request.signal.aborted) storeAccess.dispatch(actions.progress({ value: loaded / (total || 1) }));
    },
  };
  const file = { uri: picture.path, type: picture.mime, name: picture.filename || 'image' };
  const failure = () => actions.failure({ error: apiT('errors.default') });

  try {
    yield* ask(async () => client.upload(options, await createUploadForm('file', file)), {
      success: ({ file: uuid }) => (uuid ? actions.success({ uuid, imageUrl: getUcareLink(uuid) }) : failure()),
      failure,
      needsBody: true,
    });
  } finally {
    // Stops an upload that was abandoned. After an outcome, a late report would show the upload as running again.
    request.abort();
  }
}
