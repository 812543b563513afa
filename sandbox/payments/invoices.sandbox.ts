/*
 * Lists the invoices of a professional's own profile, newest first, and serves each one as a PDF
 * found by its id. The list needs a session, the document only its address.
 */
import { paged } from '@sandbox/kit/paged';
import { pdfOf } from '@sandbox/kit/pdfOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { ownProfile, PRO } from '@sandbox/pros/profiles';
import { invoices } from './invoices';

export default sandboxModule(({ api, site }) => {
  api.get('/v2/invoices', (c) => {
    const { id } = ownProfile(c.req.query('profileId'), signedIn(c, PRO));
    // `filter` has made a new array, so sorting it leaves the shared `invoices` in their order.
    const own = invoices.filter(({ profileId }) => profileId === id).sort((a, b) => b.paidAt.localeCompare(a.paidAt));
    return paged(c, own, 10, (invoice) => ({ ...invoice, url: `/invoices/${invoice.id}` }));
  });

  // The system's viewer has no session: the address is the secret.
  site.get('/invoices/:id', (c) => {
    const invoice = invoices.find(({ id }) => id === c.req.param('id'));
    if (!invoice) throw problem(404, 'Cette facture n’existe pas.');
    // Only the day is kept from the date, as in "Avoir du 2030-05-03" for a credit note.
    const title = `${invoice.type === 'creditNote' ? 'Avoir' : 'Facture'} du ${invoice.paidAt.slice(0, 10)}`;
    return c.body(new Uint8Array(pdfOf(title)), 200, { 'content-type': 'application/pdf' });
  });
});
