import { paged } from '@sandbox/kit/paged';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { ownProfile, PRO } from '@sandbox/pros/profiles';
import { invoices } from './invoices';

export default sandboxModule(({ api }) => {
  api.get('/v2/invoices', (c) => {
    const { id } = ownProfile(c.req.query('profileId'), signedIn(c, PRO));
    const own = invoices.filter(({ profileId }) => profileId === id).sort((a, b) => b.paidAt.localeCompare(a.paidAt));
    return paged(c, own, 10, (invoice) => ({ ...invoice, url: `/invoices/${invoice.id}` }));
  });
});
