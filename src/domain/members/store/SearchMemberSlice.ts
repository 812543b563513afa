/*
 * A member search whose state and reducers come from `memberSearch`, with `normalizeUserList`
 * converting what was found.
 */
import { createSlice } from '@reduxjs/toolkit';
import { normalizeUserList } from '../model/normalizeUser';
import { memberSearch } from './memberSearch';

export const SearchMemberSlice = createSlice({ name: 'SearchMember', ...memberSearch(normalizeUserList) });

export const SearchMemberSelectors = SearchMemberSlice.selectors;
