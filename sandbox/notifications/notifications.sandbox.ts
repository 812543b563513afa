/*
 * Serves a member their notifications, records when they last looked, and registers phones. The
 * date stored by the PUT is what `notificationsOf` later compares with each row to tell whether it
 * was viewed. The control routes let a test list the phones and send a notification to an account.
 */
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { askedMember, findMember, memberUuid } from '@sandbox/members/members';
import { notificationsOf, notify, viewedDates, type NotificationRow } from './notifications';

const format = 'NotificationServiceApiError';

/** By token: a phone belongs to whoever registered it last. */
const devices = seeded(() => new Map<string, { vanity: string; mobileBrand: string }>());

/**
 * A missing id is refused like someone else's, since undefined equals no uuid.
 */
function owner(c: Context, userId: string | undefined) {
  const member = signedIn(c, format);
  if (member.uuid !== userId) throw problem(403, 'Ces notifications ne sont pas les vôtres.', { format });
  return member;
}

export default sandboxModule(({ api, control }) => {
  // A limit that is missing, zero or no number becomes undefined, which makes `slice` give the
  // whole list; 4 gives the four newest.
  api.get('/v2/notification-service/notifications', (c) =>
    c.json(notificationsOf(owner(c, c.req.query('userId'))).slice(0, Number(c.req.query('limit')) || undefined)),
  );

  api.put('/v2/notification-service/users/:userId', async (c) => {
    const { uuid } = owner(c, c.req.param('userId'));
    const { lastNotificationViewedAt = '' } = await bodyOf<{ lastNotificationViewedAt: string }>(c);
    // A missing date has become an empty text, which parses to NaN and is refused here too.
    if (Number.isNaN(Date.parse(lastNotificationViewedAt))) throw problem(422, 'Date invalide.', { format });
    viewedDates.set(uuid, lastNotificationViewedAt);
    return c.json({ id: uuid, lastNotificationViewedAt });
  });

  api.post('/v2/device_tokens', async (c) => {
    const { vanity } = signedIn(c);
    const { registrationId, mobileBrand = '' } = await bodyOf<{ registrationId: string; mobileBrand: string }>(c);
    if (!registrationId || !['android', 'ios'].includes(mobileBrand)) throw problem(422, 'Appareil invalide.');
    devices.set(registrationId, { vanity, mobileBrand });
    return c.json({ registrationId, mobileBrand }, 201);
  });

  control.get('/device-tokens', (c) =>
    c.json([...devices].map(([registrationId, device]) => ({ registrationId, ...device }))),
  );

  control.post('/notifications', async (c) => {
    // What remains in `row` goes on to `notify`, so a caller can also set the id, the title or the
    // creation date.
    const {
      account = '',
      body,
      category = 'referral.newcomer',
      ...row
    } = await bodyOf<NotificationRow & { account: string }>(c);
    if (!body) throw problem(400, 'A notification needs a body.');
    // The account goes through `memberUuid` first; only when that finds no member is the text
    // given to `askedMember` as it stands.
    return c.json(notify(findMember(memberUuid(account)) ?? askedMember(account), { ...row, body, category }), 201);
  });
});
