/*
 * Stores one profile's invoices with their paging. `requestInvoices` builds the request for a
 * page, and the success case merges its items into the list and overwrites the paging fields.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { withPage } from '@/core/paging';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Invoice } from '../model/Invoice';

interface Pages {
  items: Invoice[];
  currentPage: number;
  /** Equals `currentPage` on the last page. */
  nextPage?: number;
  isLastPage?: boolean;
  totalItems: number;
}

interface Invoices extends Pages {
  statusType?: StatusType;
  error?: Problem;
  askedFor?: string;
}

type OfProfile = { profileId: string };

const INVOICES_PER_PAGE = 10;

/**
 * Has no `statusType`, so `status` gives undefined until a request case sets one.
 */
const initialState: Invoices = { items: [], currentPage: 1, totalItems: 0 };
/**
 * Every payload, of a request or of its answer, must carry `profileId`, because `ownerOf` reads
 * the owner from it.
 */
const { pending, resolved, rejected } = request<Invoices, OfProfile>({ ownerOf: ({ profileId }) => profileId });

/** The invoices of the profile last asked about, newest first. */
export const InvoicesSlice = createSlice({
  name: 'Invoices',
  initialState,
  reducers: {
    getInvoicesRequest: pending<OfProfile & { pagination: { page: number; itemsPerPage: number } }>(),
    getInvoicesSuccess: resolved((state, { profileId: _, items, ...page }: OfProfile & Pages) => {
      // A payment between two pages pushes an invoice into both.
      Object.assign(state, page, { items: withPage(state.items, items, page.currentPage, 'id') });
    }),
    getInvoicesFailure: rejected(),
  },
  selectors: {
    ...fieldsOf<Invoices>()('items', 'currentPage', 'nextPage', 'isLastPage', 'totalItems', 'error'),
    status: (state) => state.statusType,
  },
});

export const InvoicesSelectors = InvoicesSlice.selectors;

/**
 * Without `page` it asks for the first one. Check `isLastPage` before passing `nextPage` on: at
 * the end `nextPage` equals `currentPage`, and the same page would be fetched again.
 */
export const requestInvoices = (profileId: string, page = 1) =>
  InvoicesSlice.actions.getInvoicesRequest({ profileId, pagination: { page, itemsPerPage: INVOICES_PER_PAGE } });
