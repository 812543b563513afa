import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { PriceAlert } from '../../model/details/PriceAlert';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import type { Sections } from './DetailEntry';
import { requestIn, selectorsOf, sharedState } from './sections';

const SECTION = 'ClassifiedPriceAlert';

const list = requestIn(SECTION);
const creation = requestIn(SECTION, { status: 'statusTypeCreation' });

/** For an ad's owner, the alerts of all members; for anyone else, their own. */
export const ClassifiedPriceAlertSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedPriceAlertRequestList: list.pending(),
    classifiedPriceAlertRequestListSuccess: list.resolved(
      (section, { priceAlerts }: ClassifiedKeys & { priceAlerts: PriceAlert[] }) => {
        section.priceAlerts = priceAlerts;
      },
    ),
    classifiedPriceAlertRequestListFailure: list.rejected(),

    /** With `priceAlertUuid` it changes the price of that alert. */
    classifiedPriceAlertRequestCreate: creation.pending<ClassifiedKeys & { price: number; priceAlertUuid?: string }>(),
    classifiedPriceAlertRequestCreateSuccess: creation.resolved(
      (section, { priceAlert }: ClassifiedKeys & { priceAlert: PriceAlert }) => {
        section.priceAlerts = [priceAlert];
      },
    ),
    classifiedPriceAlertRequestCreateFailure: creation.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedPriceAlertSelectors, byId: ClassifiedPriceAlertByIdSelectors } = selectorsOf(SECTION, {
  ...fieldsOf<Sections[typeof SECTION]>()('error', 'priceAlerts', 'statusType', 'statusTypeCreation'),
  isFetching: list.isPending,
  isCreationFetching: creation.isPending,
});
