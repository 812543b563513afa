import { put, select } from 'typed-redux-saga';
import { isPromptDue } from '@/core/isPromptDue';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { Badge, getBadgeLevel } from '@/domain/members/model/Badge';
import { ReviewAppSelectors, ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { featureFlagSelectors } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';

const { askFlagDisplayModal, setFlagDisplayModal } = ReviewAppSlice.actions;

const CALM_START_MS = 60_000;
const DAYS_AFTER_REFUSAL = 30;
// This module runs as the root task's table is made.
const STARTED_AT = Date.now();

export function* askReviewApp({
  payload: { appStartupTimestamp = STARTED_AT },
}: ReturnType<typeof askFlagDisplayModal>) {
  const asksCaptainsOnly = yield* select(featureFlagSelectors.isFeatureFlagUsed(NewFeaturesEnum.REVIEW_APP_STATUS));
  const level = getBadgeLevel(yield* select(CurrentUserSelectors.memberStatus));
  if (asksCaptainsOnly && level < getBadgeLevel(Badge.CAPTAIN)) return;
  if (yield* select(ReviewAppSelectors.reviewModalAcceptDate)) return;

  const declinedAt = yield* select(ReviewAppSelectors.reviewModalLastDeclineDate);
  const isDue = declinedAt
    ? isPromptDue(declinedAt, DAYS_AFTER_REFUSAL)
    : Date.now() - appStartupTimestamp > CALM_START_MS;
  if (isDue) yield* put(setFlagDisplayModal());
}
