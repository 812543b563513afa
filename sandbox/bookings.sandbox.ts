/*
 * Lists the signed-in member's bookings, and lets the control side add more for a chosen account.
 * The list starts empty.
 */
import type { AccountName } from './accounts';
import { bodyOf } from './bodyOf';
import { memberOf } from './members/members';
import { paged } from './paged';
import { sandboxModule } from './sandboxModule';
import { seeded } from './seeded';
import { signedIn } from './signedIn';
import { uuidOf } from './uuidOf';

export const bookings = seeded<{ uuid: string; tenantUuid: string }[]>(() => []);

export default sandboxModule(({ api, control }) => {
  api.get('/v2/bookings', (c) => {
    const { uuid } = signedIn(c);
    return paged(
      c,
      bookings.filter(({ tenantUuid }) => tenantUuid === uuid),
    );
  });

  control.post('/bookings', async (c) => {
    // An empty object adds a single booking, for `member`.
    const { account = 'member', count = 1 } = await bodyOf<{ account: AccountName; count: number }>(c);
    for (let made = 0; made < count; made++) {
      // The length before each push goes into the uuid, so the bookings made in one call differ.
      bookings.push({ uuid: uuidOf(`booking ${bookings.length}`), tenantUuid: memberOf(account).uuid });
    }
    return c.body(null, 204);
  });
});
