import { fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Notification } from '@/domain/notifications/model/Notification';
import { NotificationCenterSlice } from '@/domain/notifications/store/NotificationCenterSlice';
import { DeeplinkSlice } from '@/links/DeeplinkSlice';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');

const { requestNotifications, refreshNotifications, requestNotificationsSuccess, addElemToNotificationList } =
  NotificationCenterSlice.actions;
const MINUTE = 60_000;
const leave = NavigationActions.navigate({ routeName: 'HELP' });

const one = (id: string, fields: Partial<Notification> = {}, minutes = 5) =>
  ({
    id,
    body: id,
    isViewed: false,
    createdAt: new Date(Date.now() - minutes * MINUTE).toISOString(),
    ...fields,
  }) as Notification;

beforeEach(() => void jest.useFakeTimers());

async function openCenter(held: Notification[]) {
  jest.mocked(trackQvlEvent).mockClear();
  const platform = {
    getMyNotifications: jest.fn().mockResolvedValue({ ok: true, data: [] }),
    updateUserNotification: jest.fn().mockResolvedValue({ ok: true, data: {} }),
  };
  const given = [CurrentUserSlice.actions.updateProfile({ uuid: 'me' }), requestNotificationsSuccess(held)];
  const opened = await renderScreen('NOTIFICATION_CENTER', { given, clients: { platform } });
  await wait(0);
  const unread = () =>
    opened.store.getState().NotificationsCenter.notificationsList.flatMap(({ id, isViewed }) => (isViewed ? [] : id));
  return { ...opened, ...platform, unread };
}

test('four seconds in front mark what was there at the focus, and each focus is told', async () => {
  const { dispatch, unread, updateUserNotification } = await openCenter([one('a'), one('b')]);
  expect(screen.queryByTestId('top-tab-dot')).toBeNull();
  await wait(3000);
  await dispatch(leave);
  await wait(5000);
  expect(unread()).toEqual(['a', 'b']);

  await dispatch(NavigationActions.back());
  await wait(2000);
  await dispatch(addElemToNotificationList(one('pushed', { createdAt: undefined })));
  await wait(4000);
  expect(unread()).toEqual(['pushed']);
  expect(updateUserNotification).toHaveBeenCalledTimes(2);
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.includes('notifications list'))).toEqual([
    ['page viewed - notifications list', { nb_notifications: 2, has_unseen_notifications: true }],
    ['page viewed - notifications list', { nb_notifications: 2, has_unseen_notifications: false }],
  ]);
});

test('only a row with a link takes a press; markup that is broken gives way to the plain text', async () => {
  const link = 'qvl://nowhere';
  const { actions, unread } = await openCenter([
    one('broken', { bodyRich: '<b>Marc</i>' }),
    one('linked', { bodyRich: '<b>Awa</b> vous parraine', link }),
  ]);
  fireEvent.press(screen.getByText('broken'));
  fireEvent.press(screen.getByText('Awa vous parraine'));
  await wait(0);
  expect(unread()).toEqual(['broken']);
  expect(actions.filter(DeeplinkSlice.actions.tryHandleDeepLink.match)).toMatchObject([
    { payload: { initialUrl: link } },
  ]);
  expect(trackQvlEvent).toHaveBeenCalledWith('notification center - notification clicked', { link });
});

test.each([
  [5, 1, 'Il y a 5 minutes', 'Il y a 6 minutes'],
  [60, 60, 'Il y a une heure', 'Il y a 2 heures'],
  [1440, 1440, 'Il y a un jour', 'Il y a 2 jours'],
])('a notification of %i minutes ages after %i', async (minutes, later, before, after) => {
  await openCenter([one('a', { isViewed: true }, minutes)]);
  await wait(later * MINUTE - 1000);
  expect(screen.getByText(before)).toBeOnTheScreen();
  await wait(1000);
  expect(screen.getByText(after)).toBeOnTheScreen();
});

test('a failed list is not shown as empty once the viewed date gets through, nor an empty one as failed', async () => {
  const { dispatch, getMyNotifications, updateUserNotification } = await openCenter([]);
  getMyNotifications.mockResolvedValueOnce({ ok: false, status: 500 });
  await dispatch(leave, requestNotifications());
  await dispatch(NavigationActions.back());
  expect(screen.queryByText('Aucune notification récente')).toBeNull();

  updateUserNotification.mockImplementation(() => new Promise((end) => setTimeout(end, 50, { ok: false })));
  fireEvent.press(screen.getByText('Réessayer'));
  await wait(100);
  expect(screen.getByText('Aucune notification récente')).toBeOnTheScreen();
});

test.each([
  ['a return', refreshNotifications(), [], 'Aucune notification récente'],
  ['a start', requestNotifications(), [one('held')], 'held'],
])('a reading that fails at %s shows nothing, and what it has missed is there at the next look', async (...given) => {
  const [, reading, held, text] = given;
  const { dispatch, getMyNotifications } = await openCenter(held);
  getMyNotifications.mockResolvedValueOnce({ ok: false, status: 500 });
  await dispatch(reading);
  expect(screen.getByText(text)).toBeOnTheScreen();

  await dispatch(leave);
  getMyNotifications.mockResolvedValueOnce({ ok: true, data: [one('missed')] });
  await dispatch(NavigationActions.back());
  expect(screen.getByText('missed')).toBeOnTheScreen();
});
