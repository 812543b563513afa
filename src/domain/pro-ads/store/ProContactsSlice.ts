/*
 * Keeps the contact times of a profile with the status of their request. The profile's id comes
 * with the actions, and the shared request helper is told to take it as the owner. A success
 * replaces the whole list, so the times of two answers are not mixed.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Contacts {
  /** In milliseconds. */
  times?: number[];
  statusType: StatusType;
  error?: Problem;
  askedFor?: string;
}

type ProfileKey = { proProfileId: string };

/**
 * `times` is absent until a success, which keeps "not known yet" apart from an empty list, where
 * nobody made contact.
 */
const initialState: Contacts = { statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Contacts, ProfileKey>({
  ownerOf: ({ proProfileId }) => proProfileId,
});

/** When a professional was contacted, about any of their ads. The service has no count by period. */
export const ProContactsSlice = createSlice({
  name: 'ProContacts',
  initialState,
  reducers: {
    getProContactsRequest: pending(),
    getProContactsSuccess: resolved((state, { times }: ProfileKey & { times: number[] }) => {
      state.times = times;
    }),
    getProContactsFailure: rejected(),
  },
  selectors: { ...fieldsOf<Contacts>()('times'), status: (state) => state.statusType },
});

export const ProContactsSelectors = ProContactsSlice.selectors;
