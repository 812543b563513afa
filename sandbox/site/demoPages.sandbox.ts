/*
 * Serves web pages that try out the ways a page can lead elsewhere: plain links, a router push, a
 * form, a change of host and messages to the application. The payment page leads to a confirmation
 * either directly, by its form, or through a bank on the other host. The buttons only describe
 * what they do, and `webPage` makes the page from them. Names and profile links are those of one
 * member, looked up once when the module loads.
 */
import { memberOf } from '@sandbox/members/members';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';

const { vanity, firstName, lastName } = memberOf('host');
const profile = `/fr/m/${vanity}`;

/** The sandbox under its other name, which isn't the service's. */
const foreign = (url: string, path: string) => `http://localhost:${new URL(url).port}${path}`;

export default sandboxModule(({ site }) => {
  site.get('/demo/links', (c) =>
    webPage(c, {
      title: 'Liens',
      text: 'Les pages que l’application connaît s’ouvrent dans un de ses écrans.',
      buttons: [
        { text: 'Un profil', to: profile },
        { text: 'Un profil, par le routeur', push: profile },
        { text: 'Une autre page', to: '/ui/legal-notices' },
        { text: 'Un profil d’un autre site', to: foreign(c.req.url, profile) },
      ],
    }),
  );

  // "Payer" posts to this same path, which the next route answers; the bank takes the longer way,
  // across hosts and back.
  site.get('/demo/payment', (c) =>
    webPage(c, {
      title: 'Votre commande',
      text: 'Mise en avant de votre annonce pendant 7 jours : 9,00 €.',
      buttons: [
        { text: 'Payer', submit: '/demo/payment' },
        { text: 'Passer par ma banque', to: foreign(c.req.url, '/demo/bank') },
        { text: 'Abandonner', to: profile },
      ],
    }),
  );
  // 303 makes the browser follow with a GET, so the confirmation isn't sent the form again.
  site.post('/demo/payment', (c) => c.redirect('/ui/booking/demo/confirmation', 303));
  // This page is reached through `foreign`, so the way back names the first host in full: a bare
  // path would stay on the other one.
  site.get('/demo/bank', (c) =>
    webPage(c, {
      title: 'Votre banque',
      buttons: [{ text: 'Valider', to: `http://127.0.0.1:${new URL(c.req.url).port}/ui/booking/demo/confirmation` }],
    }),
  );

  // One handler answers for the whole tree: a path with `/babysitter/` in it is titled with the
  // member's first name, another one with the list's title.
  site.get('/webviews/babysitting/*', (c) =>
    webPage(c, {
      title: c.req.path.includes('/babysitter/') ? `${firstName}, babysitter` : 'Babysitters',
      buttons: [
        { text: 'Voir un babysitter', post: { type: 'navigateToBabysitting', payload: { path: '/babysitter/1' } } },
        { text: 'Écrire', post: { type: 'navigateToSendPM', payload: { vanity, firstName } } },
        { text: 'Voir le profil', post: { type: 'navigateToProfileMember', payload: { vanity, firstName } } },
        { text: 'Modifier mon adresse', post: { type: 'navigateToEditAddress' } },
        { text: 'Déposer une annonce', post: { type: 'navigateToAdCreation' } },
        { text: 'Signaler', post: { type: 'navigateToBabysitterReport', payload: { vanity, firstName, lastName } } },
        { text: 'Un autre site', to: foreign(c.req.url, c.req.path) },
        { text: 'Fermer', post: { type: 'onClose' } },
      ],
    }),
  );
});
