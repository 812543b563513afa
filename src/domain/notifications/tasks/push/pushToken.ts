/*
 * Registers the phone's push token with the platform, by way of the store. saveAndSendToken() is
 * called from plain callbacks, hence storeAccess; sendPushNotificationsToken() is a saga that
 * reads the token back from the store. The token must therefore be saved before the request is
 * dispatched.
 */
import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { device } from '@/platform/device/device';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { PushNotificationSelectors, PushNotificationSlice } from '../../store/PushNotificationSlice';

const { save, request, success, failure } = PushNotificationSlice.actions;

/**
 * Skips a token that is already registered or on its way. The same token after a failure is
 * neither, so it is sent again.
 */
export function saveAndSendToken(token: string) {
  const state = storeAccess.getState();
  const { token: storedToken, hasBeenPushed, statusType } = PushNotificationSelectors;
  // A phone that is asked for its token also announces it as a refresh.
  if (token === storedToken(state) && (hasBeenPushed(state) || statusType(state) === 'PENDING')) return;
  storeAccess.dispatch(save(token));
  storeAccess.dispatch(request());
}

/** A failure goes untold: the next start registers again. */
export function* sendPushNotificationsToken(platform: PlatformClient) {
  const registrationId = (yield* select(PushNotificationSelectors.token)) ?? '';
  yield* ask(() => platform.sendPushNotificationsToken({ registrationId, mobileBrand: device.system }), {
    success: () => success(),
    failure: (problem) => failure(failureText(problem, 'detail')),
  });
}

export function* logToken() {
  logger.info('Push token', { firebaseToken: yield* select(PushNotificationSelectors.token) });
}
