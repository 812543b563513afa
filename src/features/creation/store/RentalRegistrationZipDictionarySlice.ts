import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface RentalRegistrationZipDictionary {
  rentalRegistrationZip?: string;
}

interface Lookup {
  rentalRegistrationZipDictionary?: RentalRegistrationZipDictionary;
  status: StatusType;
  error?: string;
  /** The postal code whose answer is awaited. */
  askedFor?: string;
}

type ZipKey = { zip: string };

const initialState: Lookup = { status: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<Lookup, ZipKey>({
  status: 'status',
  clearedBy: [],
  ownerOf: ({ zip }) => zip,
});

/** What the platform knows of the registration of vacation rentals under a postal code. */
export const RentalRegistrationZipDictionarySlice = createSlice({
  name: 'RentalRegistrationZipDictionary',
  initialState,
  reducers: {
    requestRentalRegistrationZip: pending<ZipKey>(),
    requestRentalRegistrationZipSuccess: resolved(
      (state, found: ZipKey & { rentalRegistrationZipDictionary: RentalRegistrationZipDictionary }) => {
        state.rentalRegistrationZipDictionary = found.rentalRegistrationZipDictionary;
      },
    ),
    requestRentalRegistrationZipError: rejected(),
  },
  selectors: { ...fieldsOf<Lookup>()('rentalRegistrationZipDictionary', 'status', 'error'), isFetching: isPending },
});

/** @public */
export const RentalRegistrationZipDictionarySelectors = RentalRegistrationZipDictionarySlice.selectors;
