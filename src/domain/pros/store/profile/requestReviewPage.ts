import { proProfileSlice } from '../proProfileSlice';

const PER_PAGE = 5;

/** All screens share one list of a profile's reviews, so all ask for pages of one size. */
export const requestReviewPage = (proProfileId: string, page = 1) =>
  proProfileSlice.actions.requestProProfileReviewList({ proProfileId, pagination: { page, perPage: PER_PAGE } });
