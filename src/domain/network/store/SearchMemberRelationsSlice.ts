import { createSlice } from '@reduxjs/toolkit';
import { memberSearch } from '@/domain/members/store/memberSearch';
import type { RelationMember } from '../model/RelationMember';

/** One search of the directory, with what stands between the member and each who was found. */
export const SearchMemberRelationsSlice = createSlice({
  name: 'SearchMemberRelations',
  ...memberSearch((found: RelationMember[]) => found),
});

export const SearchMemberRelationsSelectors = SearchMemberRelationsSlice.selectors;
