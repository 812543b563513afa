import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { PriceAlert } from '../../model/details/PriceAlert';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import type { DetailSections } from './DetailEntry';
import { requestIn, selectorsOf, sharedState } from './detailSections';

const SECTION = 'ClassifiedPriceAlert';

const listRequest = requestIn(SECTION);
const creationRequest = requestIn(SECTION, { status: 'statusTypeCreation' });

/** For an ad's owner, the alerts of all members; for anyone else, their own. */
export const ClassifiedPriceAlertSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedPriceAlertRequestList: listRequest.pending(),
    classifiedPriceAlertRequestListSuccess: listRequest.resolved(
      (section, { priceAlerts }: ClassifiedKeys & { priceAlerts: PriceAlert[] }) => {
        section.priceAlerts = priceAlerts;
      },
    ),
    classifiedPriceAlertRequestListFailure: listRequest.rejected(),

    /** With `priceAlertUuid` it changes the price of that alert. */
    classifiedPriceAlertRequestCreate: creationRequest.pending<
      ClassifiedKeys & { price: number; priceAlertUuid?: string }
    >(),
    classifiedPriceAlertRequestCreateSuccess: creationRequest.resolved(
      (section, { priceAlert }: ClassifiedKeys & { priceAlert: PriceAlert }) => {
        section.priceAlerts = [priceAlert];
      },
    ),
    classifiedPriceAlertRequestCreateFailure: creationRequest.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedPriceAlertSelectors, byId: ClassifiedPriceAlertByIdSelectors } = selectorsOf(SECTION, {
  ...fieldsOf<DetailSections[typeof SECTION]>()('error', 'priceAlerts', 'statusType', 'statusTypeCreation'),
  isFetching: listRequest.isPending,
  isCreationFetching: creationRequest.isPending,
});
