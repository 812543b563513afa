import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { ActivityCategorySlice } from './store/ActivityCategorySlice';
import { JobsSlice } from './store/JobsSlice';
import { ProfileBookmarksSlice } from './store/ProfileBookmarksSlice';
import { ProParamsSlice } from './store/ProParamsSlice';
import { ProProfileOptionsSlice } from './store/ProProfileOptionsSlice';
import { ProProfileReviewRequestSlice } from './store/ProProfileReviewRequestSlice';
import { proProfileSlice } from './store/proProfileSlice';
import { ProProfileListHomeSlice, ProProfileSearchSlice } from './store/proSearchSlices';

// prettier-ignore
export const pros = feature({
  slices: [
    proProfileSlice,
    ProProfileOptionsSlice,
    ProProfileReviewRequestSlice,
    ProProfileSearchSlice,
    ProProfileListHomeSlice,
    ProParamsSlice,
    ActivityCategorySlice,
    JobsSlice,
    ProfileBookmarksSlice,
  ],
  persisted: {
    proProfileAnnouncementCardCloseDate: field(proProfileSlice, 'proProfileAnnouncementCardCloseDate', is.number),
    proNewDashboardCardCloseDate: field(proProfileSlice, 'proNewDashboardCardCloseDate', is.number),
    proDashboardPAUJobPromotionalBannerCloseDate: field(proProfileSlice, 'proDashboardPAUJobPromotionalBannerCloseDate', is.number),
  },
});
