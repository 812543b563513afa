import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { field } from '@/core/persistence/lens';
import { BrochureSlice } from './store/BrochureSlice';
import { ClassifiedViewedSlice } from './store/ClassifiedViewedSlice';
import { requestBrochure } from './tasks/requestBrochure';

export const classified = feature({
  slices: [BrochureSlice, ClassifiedViewedSlice],
  bindings: [latest(BrochureSlice.actions.requestBrochure, requestBrochure, 'platform')],
  persisted: { classifiedsViewedSlugRecord: field(ClassifiedViewedSlice, 'classifiedsViewedSlugRecord') },
});
