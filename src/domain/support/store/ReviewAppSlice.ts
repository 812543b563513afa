/*
 * Keeps the state of the review prompt: a question under way, the prompt on display, and the dates
 * of the last acceptance and refusal. Asking raises isLoading; it ends either with the prompt
 * being shown or with a date being stored, which also hides the prompt.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';

interface ReviewApp {
  isLoading: boolean;
  /** Both in milliseconds. */
  reviewModalAcceptDate?: number;
  reviewModalLastDeclineDate?: number;
  shouldDisplayReviewModal: boolean;
}

const initialState: ReviewApp = { isLoading: false, shouldDisplayReviewModal: false };

/**
 * Builds the same case reducer for either date, so that accepting and declining both close the
 * prompt.
 */
const storeDate = (date: 'reviewModalAcceptDate' | 'reviewModalLastDeclineDate') => ({
  // The clock is read here because reducers must stay pure. Called without an argument it stores
  // the present time; a given time is stored as it is.
  prepare: (time: number = Date.now()) => ({ payload: time }),
  reducer(state: ReviewApp, { payload }: PayloadAction<number>) {
    state[date] = payload;
    state.isLoading = false;
    state.shouldDisplayReviewModal = false;
  },
});

/** The prompt to rate the application. A screen only says that the moment is good: `askFlagDisplayModal({})`. */
export const ReviewAppSlice = createSlice({
  name: 'ReviewApp',
  initialState,
  reducers: {
    askFlagDisplayModal(state, _: PayloadAction<{ appStartupTimestamp?: number }>) {
      state.isLoading = true;
    },
    setFlagDisplayModal(state) {
      state.isLoading = false;
      state.shouldDisplayReviewModal = true;
    },
    setAcceptDate: storeDate('reviewModalAcceptDate'),
    setLastDeclineDate: storeDate('reviewModalLastDeclineDate'),
  },
  selectors: fieldsOf<ReviewApp>()(
    'isLoading',
    'reviewModalAcceptDate',
    'reviewModalLastDeclineDate',
    'shouldDisplayReviewModal',
  ),
});

export const ReviewAppSelectors = ReviewAppSlice.selectors;
