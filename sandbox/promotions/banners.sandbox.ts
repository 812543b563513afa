import { origin } from '@sandbox/kit/origin';
import { paged } from '@sandbox/kit/paged';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { queryOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedInOrVisitor } from '@sandbox/kit/signedIn';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';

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
  const picture = (variant: string) => pictureUrl(`banners/${slugOf(name)}-${variant}`);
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

export default sandboxModule(({ api }) => {
  api.get('/v2/banners', (c) => {
    signedInOrVisitor(c);
    const { types } = queryOf(c);
    return paged(c, CAMPAIGNS.filter(({ type }) => !types || [types].flat().includes(type)).map(toBanner));
  });
});
