import { call, delay, fork, put, select } from 'typed-redux-saga';
import { storeAccess } from '@/core/storeAccess';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { BRIEF_MS, tellFailure } from '@/services/answers/askAndTell';
import { apiT } from '@/services/texts';
import { createUploadForm } from '@/services/upload/createUploadForm';
import type { UploadClient, UploadOptions } from '@/services/upload/uploadApi';
import { addPictureUploadBreadcrumb, capturePictureUploadError } from '@/tracking/pictureUploadReporting';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { JPEG } from '../pictureAt';
import {
  ClassifiedCreationPicturesSelectors as selectors,
  ClassifiedCreationPicturesSlice,
  type ClassifiedCreationPicture,
} from './ClassifiedCreationPicturesSlice';
import { isHttpUrl } from './uploadStates';

const { actions } = ClassifiedCreationPicturesSlice;

const FIRST_PROGRESS = 10;
const TOO_LARGE_STATUSES = [400, 413];
/** A lost connection is often back within seconds, and a photo taken here is nowhere else. */
const NEW_TRIES_AFTER = [2000, 4000, 8000, 16_000];
const CANCEL_REASON = 'Canceled by user';

/** The running requests, by local id. */
const cancelTokenStore = new Map<string, AbortController>();

function cancelUpload(localId: string) {
  cancelTokenStore.get(localId)?.abort(CANCEL_REASON);
  cancelTokenStore.delete(localId);
}

/** An upload that ended later would write its list of photos into whichever ad is held by then. */
export function cancelUploads() {
  for (const localId of cancelTokenStore.keys()) cancelUpload(localId);
}

export function* uploadPictureList(client: UploadClient) {
  addPictureUploadBreadcrumb('uploadPictureList', 'begin uploadPictureList');
  Object.keys(yield* select(selectors.aborted)).forEach(cancelUpload);
  yield* put(actions.cleanAbortedPicture());

  const pictures = Object.values(yield* select(selectors.pictures));
  const { photos = [] } = yield* select(ClassifiedCreationSelectors.item);
  // A photo that was removed has no place any more either.
  const isInPlace = photos.every((photo, place) =>
    pictures.some(({ key, index }) => key === photo.key && index === place),
  );
  if (!isInPlace) yield* updateClassifiedCreationStatePhotos();

  for (const picture of Object.values(yield* select(selectors.newPictures))) {
    if (isHttpUrl(picture.uri) || cancelTokenStore.has(picture.localId)) continue;
    const request = new AbortController();
    cancelTokenStore.set(picture.localId, request);
    yield* fork(uploadPicture, client, picture, request);
  }
}

function* updateClassifiedCreationStatePhotos() {
  const photos = (yield* select(selectors.list)).filter(({ uri }) => isHttpUrl(uri));
  yield* put(ClassifiedCreationSlice.actions.setField({ photos }));
}

function genOnUploadProgress(localId: string, signal: AbortSignal): UploadOptions['onUploadProgress'] {
  // Sent anew after a lost connection, a picture's bar waits where it was.
  let furthest = 0;
  return ({ loaded, total }) => {
    if (signal.aborted) return;
    addPictureUploadBreadcrumb('onUploadProgress', 'image upload progress', { localId, loaded, total });
    furthest = Math.max(furthest, (loaded / (total || 1)) * 100);
    storeAccess.dispatch(actions.uploadPictureProgress({ [localId]: furthest }));
  };
}

const addBreadcrumb = (message: string, data: object) => addPictureUploadBreadcrumb('uploadPicture', message, data);

function trackPictureError({ category, type }: NewClassified, text: string) {
  trackQvlEvent('ad creation - photos uploaded error', {
    ad_category: category ?? '',
    ad_type: type,
    type_of_error: text,
  });
}

function* failUpload(localId: string, text = apiT('errors.defaultPicture')) {
  yield* put(actions.uploadPictureFailure({ [localId]: text }));
  yield* put(tellFailure({ toast: 'picture upload', text, duration: BRIEF_MS }));
}

function* uploadPicture(client: UploadClient, picture: ClassifiedCreationPicture, request: AbortController) {
  const { localId, uri, type } = picture;
  const { signal } = request;
  const item = yield* select(ClassifiedCreationSelectors.item);
  try {
    addBreadcrumb('begin uploadPicture', { picture });
    yield* put(actions.uploadPictureProgress({ [localId]: FIRST_PROGRESS }));
    const form = yield* call(createUploadForm, localId, { uri, type: type || JPEG, name: localId });
    const options = { signal, onUploadProgress: genOnUploadProgress(localId, signal) };
    addBreadcrumb('before call upload', options);
    let answer = yield* call(client.upload, options, form);
    for (const pause of NEW_TRIES_AFTER) {
      if (answer.problem !== 'NETWORK_ERROR') break;
      yield* delay(pause);
      if (signal.aborted) break;
      answer = yield* call(client.upload, options, form);
    }
    const { ok, data, status } = answer;
    addBreadcrumb('after call upload', { ok, data, status });
    if (signal.aborted) return;

    if (answer.ok) {
      const fileId = answer.data?.[localId];
      addBreadcrumb(fileId ? 'success' : 'failure', { data });
      if (!fileId) return yield* failUpload(localId);
      yield* put(actions.uploadPictureSuccess({ [localId]: fileId }));
      yield* updateClassifiedCreationStatePhotos();
    } else {
      capturePictureUploadError(answer.originalError);
      const text = apiT(
        status && TOO_LARGE_STATUSES.includes(status) ? 'errors.pictureTooLarge' : 'errors.defaultPicture',
      );
      trackPictureError(item, text);
      addBreadcrumb('error, before action uploadPictureFailure', { status, localId });
      yield* failUpload(localId, text);
    }
  } catch (error) {
    if (signal.aborted) return;
    addBreadcrumb('catch ', { localId });
    capturePictureUploadError(error);
    trackPictureError(item, String(error));
    yield* failUpload(localId);
  } finally {
    // Stops the request at a logout. After an outcome, a late report would show the upload as running again.
    request.abort(CANCEL_REASON);
    if (cancelTokenStore.get(localId) === request) cancelTokenStore.delete(localId);
  }
}
