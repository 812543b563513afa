import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { startStore } from '@test/startStore';

const { askFlagDisplayModal, setAcceptDate, setLastDeclineDate } = ReviewAppSlice.actions;

const SECOND = 1000;
const DAY = 86_400 * SECOND;

interface Case {
  /** How long ago, in milliseconds. */
  started?: number;
  declined?: number;
  accepted?: number;
  isFlagOn?: boolean;
  memberStatus?: string;
}

test.each<[Case, boolean]>([
  [{ started: 60 * SECOND }, false],
  [{ started: 61 * SECOND }, true],
  [{ declined: 30 * DAY }, false],
  [{ declined: 30 * DAY + SECOND, started: SECOND }, true],
  [{ declined: 400 * DAY, accepted: 300 * DAY }, false],
  [{ isFlagOn: true }, false],
  [{ isFlagOn: true, memberStatus: 'CONFIRMED' }, false],
  [{ isFlagOn: true, memberStatus: 'CAPTAIN' }, true],
  [{ isFlagOn: true, memberStatus: 'AMBASSADOR', started: SECOND }, false],
])('with %j the prompt is due: %s', ({ started = DAY, declined, accepted, isFlagOn, memberStatus }, isDue) => {
  jest.useFakeTimers();
  const { store } = startStore();
  const featureId = NewFeaturesEnum.REVIEW_APP_STATUS;
  store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: isFlagOn }));
  store.dispatch(CurrentUserSlice.actions.updateProfile({ memberStatus }));
  if (declined) store.dispatch(setLastDeclineDate(Date.now() - declined));
  if (accepted) store.dispatch(setAcceptDate(Date.now() - accepted));

  store.dispatch(askFlagDisplayModal({ appStartupTimestamp: Date.now() - started }));
  expect(store.getState().ReviewApp.shouldDisplayReviewModal).toBe(isDue);
});
