import { createSelector, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { v5 as uuidOfName } from 'uuid';
import { fieldsOf } from '@/core/fieldsOf';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { getUcareLink } from '@/services/upload/getUcareLink';
import { pictureAt } from '../pictureAt';

const LOCAL_ID_NAMESPACE = '8e12cdca-8093-4af2-ac51-3ccd3ed5f9b6';

type STATUS_TYPE = 'WAITING_FOR_UPLOAD' | 'UPLOADING' | 'DONE' | 'FAILURE';

/** Its `uri` becomes the remote address once it is stored. A picture that the ad had already waits for ever. */
export interface ClassifiedCreationPicture extends PictureItem {
  /** Made of the address under which the form lists it. */
  localId: string;
  index: number;
  /** From 0 to 100. */
  progress: number;
  status: STATUS_TYPE;
  error?: string;
}

type ByLocalId<Value = ClassifiedCreationPicture> = Record<string, Value>;

/** The form keeps a picture's local address: one that is stored has no entry under it. */
export type PicturesByUri = Partial<Record<string, ClassifiedCreationPicture>>;

interface Pictures {
  pictures: ByLocalId;
  /** Those that the last request removed. */
  aborted: ByLocalId;
}

const initialState: Pictures = { pictures: {}, aborted: {} };

/** News of a picture that is no longer held is dropped. */
const updatePictures =
  <Value>(changeOf: (value: Value) => Partial<ClassifiedCreationPicture>) =>
  ({ pictures }: Pictures, { payload }: PayloadAction<ByLocalId<Value>>) => {
    for (const [localId, value] of Object.entries(payload)) {
      if (Object.hasOwn(pictures, localId)) Object.assign(pictures[localId], changeOf(value));
    }
  };

const picturesOf = ({ pictures }: Pictures) => pictures;
const filterPictures = (pictures: ByLocalId, isKept: (picture: ClassifiedCreationPicture) => boolean): ByLocalId =>
  Object.fromEntries(Object.entries(pictures).filter(([, picture]) => isKept(picture)));

const { createClassifiedRequest, getClassifiedRequest } = ClassifiedCreationSlice.actions;

/** The uploads of the ad being written or edited. */
export const ClassifiedCreationPicturesSlice = createSlice({
  name: 'ClassifiedCreationPictures',
  initialState,
  reducers: {
    /** Takes the form's whole list, in its order. */
    uploadPictureRequest(state, { payload }: PayloadAction<readonly PictureItem[]>) {
      const listedPictures: ByLocalId = {};
      payload.forEach((picture, index) => {
        const localId = uuidOfName(picture.uri, LOCAL_ID_NAMESPACE);
        const storedPicture = state.pictures[localId] ?? {
          ...picture,
          localId,
          progress: 0,
          status: 'WAITING_FOR_UPLOAD',
        };
        listedPictures[localId] = { ...storedPicture, index };
      });
      state.aborted = filterPictures(state.pictures, ({ localId }) => !listedPictures[localId]);
      state.pictures = listedPictures;
    },
    uploadPictureProgress: updatePictures((progress: number) => ({ status: 'UPLOADING', progress })),
    uploadPictureSuccess: updatePictures((fileId: string) => ({
      status: 'DONE',
      progress: 100,
      uri: getUcareLink(fileId),
    })),
    uploadPictureFailure: updatePictures((error: string) => ({ status: 'FAILURE', progress: 100, error })),
    cleanAbortedPicture(state) {
      state.aborted = {};
    },
    reset: () => initialState,
  },
  extraReducers: (builder) =>
    void builder.addMatcher(isAnyOf(createClassifiedRequest, getClassifiedRequest), () => initialState),
  selectors: {
    ...fieldsOf<Pictures>()('pictures', 'aborted'),
    newPictures: createSelector(picturesOf, (pictures) =>
      filterPictures(pictures, ({ status, progress }) => status === 'WAITING_FOR_UPLOAD' && progress === 0),
    ),
    /** In the member's order, each under the address that it has now. */
    list: createSelector(picturesOf, (pictures) =>
      Object.values(pictures)
        .sort((one, other) => one.index - other.index)
        .map(({ uri }) => pictureAt(uri)),
    ),
    picturesByUri: createSelector(picturesOf, (pictures): PicturesByUri =>
      Object.fromEntries(Object.values(pictures).map((one) => [one.uri, one])),
    ),
  },
});

export const ClassifiedCreationPicturesSelectors = ClassifiedCreationPicturesSlice.selectors;
