/*
 * Plays the donation page: a GET asks for a gift, a POST marks the visitor as a donor, and the
 * redirect leads back to the same path, where `given` selects the thanks. No amount is read or
 * stored.
 */
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { visitorOf } from '@sandbox/site/visitorOf';

const ROUTE = 'qox_app_member_donate';

const ask = webRoute(ROUTE, (c) =>
  c.req.query('given')
    ? // The button does nothing by itself: the application's script finds it by its class.
      webPage(c, { title: 'Merci pour votre don', body: '<button class="confirm">Terminer</button>' })
    : webPage(c, {
        title: 'Soutenez Quorvel',
        text: 'Le réseau vit des dons de ses membres.',
        buttons: [
          { text: 'Donner 10 €', submit: c.req.path },
          { text: 'Non merci', to: '/fr/recherche' },
        ],
      }),
);

const give = webRoute(ROUTE, (c) => {
  const donor = visitorOf(c);
  if (!donor) throw problem(401, 'Connectez-vous pour faire un don.');
  donor.isDonor = true;
  // A 303 makes the browser follow with a GET, so reloading the thanks doesn't post the gift
  // again.
  return c.redirect(`${c.req.path}?given=1`, 303);
});

export default sandboxModule(({ site }) => {
  site.get('*', ask);
  site.post('*', give);
});
