/*
 * Serves three fixed banner campaigns, as a JSON list and as the pictures which that list points
 * to. The list route turns each campaign into its wire form, and the addresses in it lead back to
 * the picture route, which finds the campaign again by the slug of its name. Both sides must
 * therefore derive the slug in the same way.
 */
import { origin } from '@sandbox/kit/origin';
import { paged } from '@sandbox/kit/paged';
import { problem } from '@sandbox/kit/problem';
import { queryOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedInOrVisitor } from '@sandbox/kit/signedIn';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { copyOf, servePicture } from '@sandbox/pictures/servePicture';
import { drawBanner } from './drawBanner';

/**
 * The name acts as the key: the uuid and the picture addresses derive from it, so a new name
 * changes them all. Two names with one slug would both get the first one's picture.
 */
const CAMPAIGNS = [
  {
    name: 'Rentrée des étudiants',
    type: 'banner_search_page',
    category: 'realestate__share',
    fr: 'Une colocation entre membres pour la rentrée',
    en: 'A flatshare between members for the new term',
  },
  {
    name: 'Vacances à la mer',
    type: 'banner_home_page_sub',
    category: 'vacations__rentals',
    fr: 'Les maisons des membres vous attendent au bord de la mer',
    en: 'Members’ houses are waiting for you by the sea',
  },
  {
    name: 'Seconde main',
    type: 'banner_home_page_sub',
    category: 'home__furniture',
    fr: 'De beaux meubles cherchent une nouvelle maison',
    en: 'Fine furniture is looking for a new home',
  },
];

function toBanner({ name, type, category, fr, en }: (typeof CAMPAIGNS)[number]) {
  const picture = (variant: string) => `${origin()}/banners/${slugOf(name)}/${variant}.png`;
  return {
    uuid: uuidOf(`banner ${name}`),
    campaignName: name,
    type,
    default: false,
    context: { type: ['offering'], category: [category] },
    content: {
      link: `${origin()}/ui/search?category=${category}`,
      alt_fr: fr,
      alt_en: en,
      image_web_fr: picture('web-fr'),
      image_web_en: picture('web-en'),
      image_mobile_fr: picture('mobile-fr'),
      image_mobile_en: picture('mobile-en'),
    },
  };
}

export default sandboxModule(({ api, site }) => {
  site.get('/banners/:campaign/:variant', async (c) => {
    const { campaign, variant } = c.req.param();
    const found = CAMPAIGNS.find(({ name }) => slugOf(name) === campaign);
    if (!found) throw problem(404, 'Cette campagne n’existe pas.');
    // Only the language part of the variant counts: `mobile-en.png` holds "-en" and gets the
    // English words, anything else the French ones. Web and mobile share one drawing.
    const banner = await drawBanner(`ads/${found.category}/${campaign}`, variant.includes('-en') ? found.en : found.fr);
    return servePicture(c, await copyOf(banner, c.req.query('twic')));
  });

  api.get('/v2/banners', (c) => {
    signedInOrVisitor(c);
    const { types } = queryOf(c);
    // `types` may be one string or several, and `flat` makes a list of either. Without it every
    // campaign is returned.
    return paged(c, CAMPAIGNS.filter(({ type }) => !types || [types].flat().includes(type)).map(toBanner));
  });
});
