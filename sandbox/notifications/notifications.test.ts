/*
 * Checks through the sandbox's own routes that notifications are private to their member and
 * marked by the last viewing date, and that a new message raises the unread counter. The first
 * test leans on the seeded ages: three rows are newer than the seeded viewing date.
 */
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberUuid } from '@sandbox/members/members';

const { sandbox, call } = testedSandbox();

const SERVICE = '/api/v2/notification-service';

test('a member reads their own notifications alone, viewed up to the date that they sent', async () => {
  const token = await sandbox.signIn('member');
  const list = (account: string) => call(`${SERVICE}/notifications?userId=${memberUuid(account)}&limit=4`, { token });
  const marks = async () => (await list('member')).data.map(({ isViewed }: { isViewed: boolean }) => isViewed);
  // The date lies a second back, because a notification created at the very moment of viewing
  // would count as viewed.
  const view = (account: string) =>
    call(`${SERVICE}/users/${memberUuid(account)}`, {
      token,
      method: 'PUT',
      body: { lastNotificationViewedAt: new Date(Date.now() - 1000).toISOString() },
    });

  expect(await marks()).toEqual([false, false, false, true]);
  expect([(await list('host')).status, (await view('host')).status]).toEqual([403, 403]);
  await view('member');
  await sandbox.control('notifications', { account: 'member', body: 'Bonjour' });
  // The new one takes the first place and pushes the fourth row out of the limit.
  expect(await marks()).toEqual([false, true, true, true]);
});

test('the counters follow the conversations', async () => {
  const token = await sandbox.signIn('member');
  const unread = async () => (await call('/api/v2/members/me/notifications', { token })).data.nbMessagesNotRead;
  // Compared with a count taken first, so the test doesn't depend on how many unread messages are
  // seeded.
  const before = await unread();
  await sandbox.control('messages', { account: 'host', to: 'member' });
  expect(await unread()).toBe(before + 1);
});
