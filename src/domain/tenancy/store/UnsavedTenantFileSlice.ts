import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { type PersonChange, type RelationshipChange, TenantProfileSlice } from './TenantProfileSlice';

export type FileChange = PersonChange | RelationshipChange;

/** What a change is about. Of the changes to one subject, only the last need be sent. */
export const subjectOf = (change: FileChange) =>
  'tenant' in change ? `person ${change.tenant.personId}` : 'relationship';

const { updateTenant, updateTenantProfileRelationship } = TenantProfileSlice.actions;
const withoutSubject = (subjects: string[], change: FileChange) => subjects.filter((one) => one !== subjectOf(change));

/** The tenant file has no save button: these are the subjects whose last change the service doesn't have yet. */
export const UnsavedTenantFileSlice = createSlice({
  name: 'UnsavedTenantFile',
  initialState: { waiting: [] as string[], sending: [] as string[] },
  reducers: {
    /** Ends the wait for a pause in the typing. */
    hurry() {},
    send(state, { payload }: PayloadAction<FileChange>) {
      state.waiting = withoutSubject(state.waiting, payload);
      state.sending.push(subjectOf(payload));
    },
    answered(state, { payload }: PayloadAction<FileChange>) {
      state.sending = withoutSubject(state.sending, payload);
    },
  },
  extraReducers: (builder) =>
    builder.addMatcher(isAnyOf(updateTenant, updateTenantProfileRelationship), (state, { payload }) => {
      if (!state.waiting.includes(subjectOf(payload))) state.waiting.push(subjectOf(payload));
    }),
  selectors: {
    isSending: (state, change: FileChange) => state.sending.includes(subjectOf(change)),
    hasUnsavedChanges: ({ waiting, sending }) => waiting.length + sending.length > 0,
  },
});

export const UnsavedTenantFileSelectors = UnsavedTenantFileSlice.selectors;
