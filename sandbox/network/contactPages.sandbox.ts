/*
 * Serves the consent pages for importing contacts from two providers. The Google page imports
 * nothing itself: its button hands a grant to the app through a link. The Outlook page posts back
 * to its own address, and the import happens there.
 */
import type { Context } from 'hono';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { memberOf } from '@sandbox/members/members';
import { visitorOf } from '@sandbox/site/visitorOf';
import { importContactsAt } from './providerContacts';

const OUTLOOK = '/mobile-app-callback/windowslive';

/** A browser tab is handed no session: as at the providers, it is the first account unless the site knows better. */
const ownerOf = (c: Context) => visitorOf(c) ?? memberOf('member');

export default sandboxModule(({ site }) => {
  site.get('/mobile-app-callback/google', (c) => {
    // The grant carries the owner's e-mail address, since the link is all that the app gets from
    // this page.
    const grant = Buffer.from(JSON.stringify({ oauthToken: `google:${ownerOf(c).email}` })).toString('base64');
    return webPage(c, {
      title: 'Vos contacts Gmail',
      text: 'Quorvel souhaite lire vos contacts pour y retrouver ses membres.',
      buttons: [{ text: 'Autoriser', to: `qvl://google/${grant}` }],
    });
  });

  site.get(OUTLOOK, (c) =>
    webPage(c, {
      title: 'Vos contacts Outlook',
      text: 'Quorvel souhaite lire vos contacts pour y retrouver ses membres.',
      buttons: [{ text: 'Autoriser', submit: OUTLOOK }],
    }),
  );

  site.post(OUTLOOK, (c) => {
    // The owner is worked out again here, as the form carries no account.
    importContactsAt('outlook', ownerOf(c));
    return webPage(c, { title: 'Contacts importés', text: 'Vous pouvez retourner dans l’application.' });
  });
});
