/*
 * Assembles the support feature from its two slices, the binding that hands each request to the
 * sending task, and the persisted fields. Requests are keyed by formId. Of the review slice only
 * the two dates are listed as persisted, each with a number check; the loading and display flags
 * are left out.
 */
import { by, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { ReviewAppSlice } from './store/ReviewAppSlice';
import { SupportMessageSlice } from './store/SupportMessageSlice';
import { sendSupportMessage } from './tasks/sendSupportMessage';

const { request } = SupportMessageSlice.actions;

export const support = feature({
  slices: [SupportMessageSlice, ReviewAppSlice],
  bindings: [latestFor(request, by('formId'), sendSupportMessage, 'platform', 'membership')],
  persisted: {
    reviewModalAcceptDate: field(ReviewAppSlice, 'reviewModalAcceptDate', is.number),
    reviewModalLastDeclineDate: field(ReviewAppSlice, 'reviewModalLastDeclineDate', is.number),
  },
});
