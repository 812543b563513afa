/*
 * Works out whether a professional has to pay to publish an ad. Job ads depend on a feature flag
 * and on the job options still in stock, a few real estate categories on the subscription, and the
 * rest are free. The caller passes in the subscription and the stock; the flag alone is looked up
 * here.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { isCategoryIn, JobArray } from '../categories/categoryGroups';
import type { ClassifiedForm } from '../records/NewClassified';

/** What a professional has left of each option. */
type OptionStock = { items?: readonly { type: string; total: number }[] | null } | null;

const PAID_WITHOUT_SUBSCRIPTION = [
  CategoryEnum.REALESTATE_RENT,
  CategoryEnum.REALESTATE_FLATSHARE,
  CategoryEnum.REALESTATE_BUY,
];

/** The job ads that a professional has paid for and not yet published. */
export const getUnitAdJobAmount = (options?: OptionStock) =>
  options?.items?.reduce((sum, { type, total }) => (type === 'unit_job_ad' ? sum + total : sum), 0) ?? 0;

/** Whether publishing the ad costs money. */
export function hasPayment(
  { isPro, ownerType, category }: Pick<ClassifiedForm, 'isPro' | 'ownerType' | 'category'>,
  hasProSubscription: boolean,
  proProfileOptions?: OptionStock,
) {
  // Either mark is enough to count as a professional; an ad with neither is free whatever its
  // category.
  if (!isPro && ownerType !== OwnerTypes.PRO) return false;
  if (isCategoryIn(JobArray, category)) {
    const areJobsPaid = FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY);
    // Totals of 1 and 0 make 1, so the ad is free. A missing stock, a null list or other options
    // alone make 0, so it costs.
    return areJobsPaid && getUnitAdJobAmount(proProfileOptions) === 0;
  }
  return !hasProSubscription && isCategoryIn(PAID_WITHOUT_SUBSCRIPTION, category);
}
