import { ReduxActionObserverService } from '@/core/actionObserver/ReduxActionObserverService';
import { every, family, latest, onlyFor } from '@/core/bindings';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { PersistentSlice } from '@/core/persistence/PersistentSlice';
import { SessionStateSlice } from '@/core/session/SessionStateSlice';
import { InAppUpdateSlice } from '@/core/update/InAppUpdateSlice';
import { handleLanguageNoParam } from '@/i18n/handleLanguage';
import { persistedCore } from './persistedCore';
import { SplashScreen } from './SplashScreen';

const anyAction = family('');

const { emit, isObserved } = ReduxActionObserverService;

/** The rows of the application's own slices. */
export const core = feature({
  slices: [CurrentUserSlice, DevConfigSlice, PersistentSlice, SessionStateSlice, InAppUpdateSlice],
  bindings: [
    onlyFor(isObserved, every(anyAction, emit)),
    latest(DevConfigSlice.actions.setPseudoLocaleUsage, handleLanguageNoParam),
  ],
  screens: { SPLASHSCREEN: () => ({ default: SplashScreen }) },
  overlays: { toasts: () => import('@/ui/toast/ToastView') },
  persisted: persistedCore,
});
