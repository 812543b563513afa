/*
 * Holds whether a tutorial is active and which one, with a single action that switches it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';

export const TutorialTypes = { SAVED_SEARCH: 'SAVED_SEARCH' } as const;
export type TutorialTypes = (typeof TutorialTypes)[keyof typeof TutorialTypes];

interface Tutorial {
  isActive: boolean;
  type?: TutorialTypes;
}

const initialState: Tutorial = { isActive: false };

export const TutorialSlice = createSlice({
  name: 'tutorial',
  initialState,
  reducers: {
    // Flips the flag instead of setting it, so the same action opens and closes. The type stays
    // after closing: read it together with isActive.
    toggleTutorial(state, { payload: { type } }: PayloadAction<{ type: TutorialTypes }>) {
      state.isActive = !state.isActive;
      state.type = type;
    },
  },
  selectors: fieldsOf<Tutorial>()('isActive', 'type'),
});

export const TutorialSelectors = TutorialSlice.selectors;
