import type { AccountName } from '@sandbox/accounts';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { memberOf } from '@sandbox/members/members';
import { paged } from '@sandbox/kit/paged';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';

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
    const { account = 'member', count = 1 } = await bodyOf<{ account: AccountName; count: number }>(c);
    for (let made = 0; made < count; made++) {
      bookings.push({ uuid: uuidOf(`booking ${bookings.length}`), tenantUuid: memberOf(account).uuid });
    }
    return c.body(null, 204);
  });
});
