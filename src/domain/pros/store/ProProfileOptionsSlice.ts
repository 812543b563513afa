/*
 * Keeps one profile's options at a time, with the status and the error of the request for them.
 * The three reducers come from the common `request` helper, and a success replaces the options as
 * a whole.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ProProfileOptions } from '@/domain/members/model/pro/ProProfileOptions';

interface Options {
  /** The whole answer: the list is its own `items`. */
  items?: ProProfileOptions;
  statusType: StatusType;
  error?: Problem;
  askedFor?: string;
}

type ProfileKey = { proProfileId: string };

const initialState: Options = { statusType: 'IDLE' };
/**
 * Names the profile id as what a request belongs to; the success has to carry `proProfileId` as
 * well as the options.
 */
const { pending, resolved, rejected } = request<Options, ProfileKey>({
  ownerOf: ({ proProfileId }) => proProfileId,
});

/** The paid options that are left to the profile last asked about. */
export const ProProfileOptionsSlice = createSlice({
  name: 'ProProfileOptions',
  initialState,
  reducers: {
    getProProfileOptionsRequest: pending(),
    getProProfileOptionsSuccess: resolved((state, { items }: ProfileKey & { items: ProProfileOptions }) => {
      state.items = items;
    }),
    getProProfileOptionsFailure: rejected(),
  },
  selectors: { ...fieldsOf<Options>()('items', 'error'), status: (state) => state.statusType },
});

export const ProProfileOptionsSelectors = ProProfileOptionsSlice.selectors;
