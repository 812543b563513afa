import type * as phone from './permissions';
import { playedPhone, type SystemScreen } from '../playedPhone';

const statusOf = (permission: phone.Permission) => playedPhone().permissions?.[permission] ?? 'granted';
const show = (screen: SystemScreen) => void (playedPhone().systemScreens ??= []).push(screen);

/** A page needs no permission for its file inputs: the answers are those of `qvlPhone`. */
export const permissions: typeof phone.permissions = {
  check: async (permission) => statusOf(permission),
  async request(permission) {
    if (statusOf(permission) !== 'denied') return statusOf(permission);
    show(`${permission} prompt`);
    const played = playedPhone();
    const answer = played.promptAnswers?.[permission] ?? 'granted';
    if (answer === 'never') return new Promise<never>(() => {});
    played.permissions = { ...played.permissions, [permission]: answer };
    return answer;
  },
  async openSettings() {
    const { hasSettings = true } = playedPhone();
    if (hasSettings) show('settings');
    return hasSettings;
  },
  openLimitedPhotoPicker: async () => show('photo selection'),
};
