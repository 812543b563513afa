import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { BrochureSlice } from './store/BrochureSlice';
import { ClassifiedViewedSlice } from './store/ClassifiedViewedSlice';
import { requestBrochure } from './tasks/requestBrochure';

const viewingTime = is.passing<string | boolean>(
  (at) => typeof at === 'boolean' || (typeof at === 'string' && !Number.isNaN(Date.parse(at))),
);

export const classified = feature({
  slices: [BrochureSlice, ClassifiedViewedSlice],
  bindings: [latest(BrochureSlice.actions.requestBrochure, requestBrochure, 'platform')],
  persisted: {
    classifiedsViewedSlugRecord: field(ClassifiedViewedSlice, 'classifiedsViewedSlugRecord', is.mapOf(viewingTime)),
  },
});
