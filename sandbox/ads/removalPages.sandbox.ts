/*
 * Serves the pages on which an owner takes an ad offline or deletes it. Each entry of `PAGES`
 * yields a GET handler that asks for confirmation and a POST handler on the same path that
 * withdraws the ad and redirects.
 */
import type { Context } from 'hono';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { ownAd } from '@sandbox/publishing/ownAd';
import { visitorOf } from '@sandbox/site/visitorOf';
import type { Ad } from './Ad';
import { withdraw } from './withdraw';

const pageOf = ({ slug }: Ad) => `/fr/annonce/${slug}`;
const ownAdsPage = (_: Ad, c: Context) => `/fr/m/${visitorOf(c)?.vanity}/posts`;

const PAGES = [
  {
    route: 'qox_app_ad_unpublish',
    status: 'unpublished',
    title: 'Retirer votre annonce',
    consequence: 'ne sera plus visible. Vous la retrouverez dans vos archives.',
    confirm: 'Mettre hors ligne',
    after: pageOf,
  },
  {
    route: 'qox_app_ad_delete',
    status: 'deleted',
    title: 'Supprimer votre annonce',
    consequence: 'sera définitivement perdue.',
    confirm: 'Supprimer',
    after: ownAdsPage,
  },
] as const;

export default sandboxModule(({ site }) => {
  for (const { route, status, title, consequence, confirm, after } of PAGES) {
    const ask = webRoute(route, (c, { slug }) => {
      const ad = ownAd(slug, visitorOf(c));
      const buttons = [
        { text: confirm, submit: c.req.path },
        { text: 'Annuler', to: pageOf(ad) },
      ];
      return webPage(c, { title, text: `«\u00a0${ad.title}\u00a0» ${consequence}`, buttons });
    });
    const act = webRoute(route, (c, { slug }) => {
      // Looked up again, since a POST can come without the page having been opened.
      const ad = ownAd(slug, visitorOf(c));
      withdraw(ad, status);
      // A 303 makes the browser fetch the next page with GET, so reloading it doesn't send the
      // withdrawal twice.
      return c.redirect(after(ad, c), 303);
    });
    site.get('*', ask);
    site.post('*', act);
  }
});
