import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';

/** As the picture picker gives it. */
export interface PictureToUpload {
  path: string;
  mime: string;
  filename?: string | null;
}

interface UploadCare {
  isFetching: boolean;
  error?: string;
  /** From 0 to 1. */
  progress: number;
  uuid?: string;
  imageUrl?: string;
}

const initialState: UploadCare = { isFetching: false, progress: 0 };

/** The one upload of a member's picture. Its result stays until the next upload or a reset. */
export const UploadCareSlice = createSlice({
  name: 'uploadCare',
  initialState,
  reducers: {
    upload: ({ progress }, _: PayloadAction<{ picture: PictureToUpload }>) => ({ isFetching: true, progress }),
    progress: (_, { payload }: PayloadAction<{ value: number }>) => ({ isFetching: true, progress: payload.value }),
    success: (_, { payload }: PayloadAction<{ uuid: string; imageUrl: string }>) => ({
      isFetching: false,
      progress: 1,
      ...payload,
    }),
    failure: (_, { payload }: PayloadAction<{ error: string }>) => ({ isFetching: false, progress: 1, ...payload }),
    reset: () => initialState,
  },
  selectors: {
    ...fieldsOf<UploadCare>()('isFetching', 'error', 'progress', 'uuid', 'imageUrl'),
    metadata: (state) => state,
  },
});

export const UploadCareSelectors = UploadCareSlice.selectors;
