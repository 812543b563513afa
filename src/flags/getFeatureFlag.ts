/*
 * Answers a request for the flag list: it gathers who is asking from the store and the device,
 * downloads and normalizes the list, and reports one outcome to the slice. A download that throws
 * ends in the failed action and goes no further. After a success the A/B tests of the new list are
 * handed to analytics.
 */
import { call, put, select } from 'typed-redux-saga';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { getReadableVersion } from '@/core/flavour';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { device } from '@/platform/device/device';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { analytics } from '@/tracking/analytics';
import type { FeatureFlagEntry } from './FeatureFlagEntry';
import { FeatureFlagService } from './FeatureFlagService';
import { FeatureFlagSlice } from './FeatureFlagSlice';
import { fetchFeatureFlags, NoFlagList } from './fetchFeatureFlags';
import { getDateNow } from './getDateNow';
import { normalizeFeatureFlagListApiResponse } from './normalizeFeatureFlagListApiResponse';

/**
 * When it runs out there is no status, so it is handled like being offline: logged, without a
 * warning.
 */
const TIMEOUT_MS = 10_000;
const { requestFeatureFlag, requestFeatureFlagSuccess, requestFeatureFlagFailed } = FeatureFlagSlice.actions;

/**
 * Lets errors through: the caller turns them into the failed action.
 */
function* downloadFlags() {
  const sessionToken = yield* select(CurrentUserSelectors.sessionToken);
  const analyticsId = yield* select(CurrentUserSelectors.analyticsId);
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  const Authorization = yield* select(DevConfigSelectors.authorizationHeader);
  const platformUrl = yield* select(DevConfigSelectors.platformUrl);
  const deviceId = QvlDeviceInfo.getUniqueDeviceId();
  const app = { appVersion: getReadableVersion(), appOrigin: device.system };

  // Without a session the device asks as a visitor, whatever else it knows of the member.
  const query = { device_id: deviceId, ...app, analytics_id: sessionToken && analyticsId };
  // Without a session both values are empty, and `fetchFeatureFlags` leaves empty headers out.
  const member = { 'x-session-token': sessionToken, appVanity: sessionToken && vanity };
  const headers = { ...member, ...app, uniqueDeviceId: deviceId, Authorization };

  const records = yield* call(fetchFeatureFlags, platformUrl, query, headers, TIMEOUT_MS);
  return normalizeFeatureFlagListApiResponse(records);
}

export function* getFeatureFlag({ payload: { isBackground } }: ReturnType<typeof requestFeatureFlag>) {
  let featureFlags: FeatureFlagEntry[];
  try {
    featureFlags = yield* downloadFlags();
  } catch (error) {
    // The application goes on with the flags it has. Being offline is no fault to report.
    if (error instanceof NoFlagList) {
      // The server did answer, so this is worth a warning, unlike a lost connection.
      logger.warn(error.message);
      errorReporting.captureWarning(error.message);
    } else logger.info('Failed to download the feature flags', error);
    // Also marks the list as missing: the next one goes live even from the background, and the
    // next return to the foreground asks again.
    yield* put(requestFeatureFlagFailed());
    return;
  }
  // `isBackground` is passed on because the reducer decides by it whether the list goes live or
  // waits. The time is taken after the download, and staleness is counted from there.
  yield* put(requestFeatureFlagSuccess({ featureFlags, isBackground, lastSuccessTimestamp: getDateNow() }));
  // Outside the guard: the download is stored, whatever analytics make of it.
  yield* call(analytics.setAbTests, FeatureFlagService.getAbTestEvaluations(featureFlags));
}
