import { every, latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { onNewDeeplinkUrl } from '@/core/session/bootstrapActions';
import { DeeplinkSlice } from './DeeplinkSlice';
import { openAndroidCustomTab, openUrl } from './outside/browserActions';
import { openAndroidCustomTabSaga, openUrlSaga } from './outside/browserTasks';
import { handleDeepLink } from './tasks/handleDeepLink';
import { handleDeeplinkNavigation } from './tasks/handleDeeplinkNavigation';
import { handleForegroundDeeplink } from './tasks/handleForegroundDeeplink';

export const links = feature({
  slices: [DeeplinkSlice],
  bindings: [
    every(DeeplinkSlice.actions.tryHandleDeepLink, handleDeepLink),
    every(onNewDeeplinkUrl, handleForegroundDeeplink),
    latest(openUrl, openUrlSaga),
    latest(openAndroidCustomTab, openAndroidCustomTabSaga),
  ],
  pendingDestination: { open: handleDeeplinkNavigation, isForVisitorsToo: true },
});
