import { all, call, delay, put, select, take } from 'typed-redux-saga';
import type { Clients } from '@/core/bindings';
import { isAndroid } from '@/core/flavour';
import { logger } from '@/core/logger';
import { InAppUpdateSlice } from '@/core/update/InAppUpdateSlice';
import { featureFlagSelectors } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToMandatoryUpdateScreen } from '@/navigation/destinations/application';
import type { StoreCheck } from '@/platform/appStore/storeUpdates';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { fetchUpdateType } from './fetchUpdateType';
import { InAppUpdateService } from './InAppUpdateService';
import { cancelInAppUpdate, installInAppUpdate } from './updateActions';

const { setRequiredUpdate, setUpdateDownloaded } = InAppUpdateSlice.actions;

// The first screen's own requests go first.
const CHECK_DELAY_MS = 2000;
const FAILURE_TOAST = { toast: 'inAppUpdate' };

/** The service asks for an update that the store doesn't offer. */
function mismatchError({ shouldUpdate, storeVersion, reason }: StoreCheck) {
  const error = new Error('InAppUpdate mismatch between qvl app config and store update availability');
  return Object.assign(error, { name: 'InAppUpdateMismatchUpdateException', shouldUpdate, storeVersion, reason });
}

function* handleOptionalUpdate() {
  if ((yield* call(InAppUpdateService.startUpdate, { forceUpgrade: false })) === 'cancelled') return;
  yield* put(setUpdateDownloaded());
  if (cancelInAppUpdate.match(yield* take([installInAppUpdate.type, cancelInAppUpdate.type]))) return;
  try {
    yield* call(InAppUpdateService.installUpdate);
  } catch {
    yield* put(tellFailure(FAILURE_TOAST));
  }
}

function* checkForUpdate(platform: PlatformClient) {
  const { type, store } = yield* all({
    type: call(fetchUpdateType, platform),
    store: call(InAppUpdateService.checkNeedsUpdate),
  });

  if (isAndroid() && store.isInProgress) {
    yield* call(InAppUpdateService.installUpdate);
  } else if (type === 'required_update' && store.shouldUpdate) {
    yield* put(navigateToMandatoryUpdateScreen());
    yield* put(setRequiredUpdate());
  } else if (type === 'optional_update' && store.shouldUpdate) {
    yield* handleOptionalUpdate();
  }

  if (type !== 'no_update' && !store.shouldUpdate) errorReporting.captureException(mismatchError(store));
}

/** Once a run, for members and visitors alike. */
export function* handleInAppUpdate({ platform }: Clients) {
  if (!(yield* select(featureFlagSelectors.isFeatureFlagUsed(NewFeaturesEnum.IN_APP_UPDATE)))) return;
  yield* delay(CHECK_DELAY_MS);
  try {
    yield* checkForUpdate(platform);
  } catch {
    // Nobody asked for the check, and it fails on every phone without a store.
  }
}

export function* handleForceUpdate() {
  yield* put(withdrawFailure(FAILURE_TOAST));
  try {
    if ((yield* call(InAppUpdateService.startUpdate, { forceUpgrade: true })) === 'cancelled') return;
    yield* put(setUpdateDownloaded());
    yield* call(InAppUpdateService.installUpdate);
  } catch (error) {
    logger.error('The forced update failed', error);
    yield* put(tellFailure(FAILURE_TOAST));
  }
}
