import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { withPage } from '@/core/paging';
import type { StatusType } from '@/core/StatusType';
import type { Classified } from '../../model/records/Classified';
import { followFavorites } from './followFavorites';

export type SuggestionType = 'boundingBox';

export interface ExtendedResults {
  status: StatusType;
  items?: Classified[];
  /** The area that the ads come from. */
  params?: { latitudeMin: number; latitudeMax: number; longitudeMin: number; longitudeMax: number };
  error?: string;
}

interface ClassifiedExtendedResults {
  byType: Partial<Record<SuggestionType, ExtendedResults>>;
}

type ResultsAction<Fields extends keyof ExtendedResults = never> = PayloadAction<
  { type: SuggestionType } & Pick<ExtendedResults, Fields>
>;

const initialState: ClassifiedExtendedResults = { byType: {} };

/** The ads that the service suggests around a map search which found too few. */
export const ClassifiedExtendedResultsSlice = createSlice({
  name: 'ClassifiedExtendedResults',
  initialState,
  reducers: {
    extendedResultsRequest(state, { payload: { type } }: ResultsAction) {
      state.byType = { [type]: { items: [], status: 'PENDING' } };
    },
    extendedResultsSuccess(state, { payload: { type, items = [], params } }: ResultsAction<'items' | 'params'>) {
      state.byType = { [type]: { items: withPage(undefined, items, 1, 'uuid'), params, status: 'RESOLVED' } };
    },
    extendedResultsFailure(state, { payload: { type, error } }: ResultsAction<'error'>) {
      state.byType = { [type]: { error, status: 'REJECTED' } };
    },
  },
  extraReducers: (builder) => followFavorites(builder, ({ byType }) => Object.values(byType).map(({ items }) => items)),
  selectors: { selectExtendedResultsByType: (state, type: SuggestionType) => state.byType[type] },
});

export const ClassifiedExtendedResultsSelectors = ClassifiedExtendedResultsSlice.selectors;
