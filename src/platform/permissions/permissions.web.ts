import { playedPhone, type SystemScreen } from '../playedPhone';
import type * as phone from './permissions';

const statusOf = (permission: phone.Permission) => playedPhone().permissions?.[permission] ?? 'granted';
const showSystemScreen = (screen: SystemScreen) => void (playedPhone().systemScreens ??= []).push(screen);

/** A page needs no permission for its file inputs: the answers are those of `qvlPhone`. */
export const permissions: typeof phone.permissions = {
  check: async (permission) => statusOf(permission),
  async request(permission) {
    if (statusOf(permission) !== 'denied') return statusOf(permission);
    showSystemScreen(`${permission} prompt`);
    const played = playedPhone();
    const answer = played.promptAnswers?.[permission] ?? 'granted';
    if (answer === 'never') return new Promise<never>(() => {});
    played.permissions = { ...played.permissions, [permission]: answer };
    return answer;
  },
  async openSettings() {
    const { hasSettings = true } = playedPhone();
    if (hasSettings) showSystemScreen('settings');
    return hasSettings;
  },
  openLimitedPhotoPicker: async () => showSystemScreen('photo selection'),
};
