import { playedPhone, type PlayedPush } from '../playedPhone';
import { getLaunchOption } from '../settings/getLaunchOption';
import type * as phone from './pushService';

function createEmitter<Value>() {
  const listeners = new Set<{ listener(value: Value): void }>();
  return {
    emit: (value: Value) => listeners.forEach(({ listener }) => listener(value)),
    listen(listener: (value: Value) => void) {
      const entry = { listener };
      listeners.add(entry);
      return { remove: () => void listeners.delete(entry) };
    },
  };
}

const tokenEmitter = createEmitter<string>();
const messageEmitters = { received: createEmitter<phone.PushMessage>(), opened: createEmitter<phone.PushMessage>() };

const messageOf = (push: PlayedPush): phone.PushMessage => ({
  data: { notification: typeof push === 'string' ? push : JSON.stringify(push) },
});

playedPhone().push = (push, how = 'received') => messageEmitters[how].emit(messageOf(push));
playedPhone().refreshPushToken = (token) => tokenEmitter.emit((playedPhone().pushToken = token));

/** No push reaches a page: `qvlPhone` plays them, and `?push=` the one that launches the application. */
export const pushService: typeof phone.pushService = {
  getToken: async () => (playedPhone().pushToken ??= 'played-push-token'),
  async deleteToken() {
    playedPhone().pushToken = `played-push-token-${Date.now()}`;
  },
  onTokenRefresh: tokenEmitter.listen,
  onMessage: messageEmitters.received.listen,
  onOpened: messageEmitters.opened.listen,
  async getLaunchMessage() {
    const push = playedPhone().launchNotification ?? getLaunchOption('push');
    return push ? messageOf(push) : undefined;
  },
  async createChannelGroup(group) {
    (playedPhone().channelGroups ??= {})[group.id] = group;
  },
  // The played phone has no tray.
  async dismissAll() {},
  async setIconBadge(count) {
    playedPhone().iconBadge = count;
  },
};
