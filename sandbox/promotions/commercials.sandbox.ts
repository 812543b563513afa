/*
 * Holds four fixed partner offers and picks those that suit an ad. The API route finds the ad by
 * its uuid, keeps the campaigns made for its category and type, and sends them in wire form. The
 * site route shows a page with a button for each campaign, and takes the links from the same
 * conversion, so that the page and the card lead to one address.
 */
import { findAd } from '@sandbox/ads/ads';
import { hostOf } from '@sandbox/kit/hostOf';
import { origin } from '@sandbox/kit/origin';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedInOrVisitor } from '@sandbox/kit/signedIn';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { webPage } from '@sandbox/kit/webPage';

/** One for each look of the card: with and without a picture, with and without the text of a link. */
const CAMPAIGNS = [
  {
    name: 'Assurances du Littoral',
    context: { category: 'vacations__rentals', type: 'offering' },
    title: 'Partez l’esprit tranquille',
    text: 'Annulation, dégâts, rapatriement : votre séjour est assuré dès 19 €.',
    linkText: 'Assurer mon séjour',
    hasPicture: true,
  },
  {
    name: 'Courtage Bellecour',
    context: { category: 'realestate__sale', type: 'offering' },
    title: 'Votre prêt au meilleur taux',
    text: 'Un courtier étudie votre projet en 48 heures, sans frais de dossier pour les membres.',
    hasPicture: true,
  },
  {
    name: 'Les Bras du Quartier',
    context: { category: 'home__furniture', type: 'offering' },
    title: 'Trop lourd pour votre coffre ?',
    text: 'Deux déménageurs viennent chercher votre meuble et le montent chez vous.',
    linkText: 'Demander un devis',
  },
  {
    name: 'Garage des Tilleuls',
    context: { category: 'vehicles__cars', type: 'offering' },
    title: 'Faites-la examiner avant d’acheter',
    text: 'Un mécanicien contrôle la voiture chez le vendeur et vous remet son rapport le jour même.',
  },
];

/**
 * A campaign without `linkText` or `hasPicture` leaves that field undefined, and JSON then drops
 * the key: "Garage des Tilleuls" goes out with neither `link_text` nor `banner_image`. The uuid
 * and the partner's address derive from the name, so they change with it.
 */
const toCommercial = ({ name, context, title, text, linkText, hasPicture }: (typeof CAMPAIGNS)[number]) => ({
  uuid: uuidOf(`commercial ${name}`),
  campaignName: name,
  context,
  content: {
    title,
    text,
    link: `http://${hostOf(origin(), 'outside')}/partners/${slugOf(name)}`,
    link_text: linkText,
    banner_image: hasPicture && pictureUrl(`partners/${slugOf(name)}`),
  },
});

export default sandboxModule(({ api, site }) => {
  site.get('/ui/api-partners', (c) =>
    webPage(c, {
      title: 'Nos partenaires',
      text: 'Ils vérifient que vous appartenez au réseau, et réservent leurs offres à ses membres.',
      buttons: CAMPAIGNS.map((campaign) => ({ text: campaign.name, to: toCommercial(campaign).content.link })),
    }),
  );

  api.get('/v2/v0.1/commercials', (c) => {
    signedInOrVisitor(c);
    // Checked before the ad is looked up, so a wrong type gives 400 even when the uuid is unknown
    // too.
    if (c.req.query('resourceType') !== 'classified') throw problem(400, 'Ce type de ressource n’existe pas.');
    const ad = findAd(c.req.query('resourceUuid'));
    if (!ad) throw problem(404, 'Cette annonce n’existe pas.');

    // Category and type must both match. An ad that no campaign suits gets an empty list, not an
    // error.
    const found = CAMPAIGNS.filter(({ context }) => context.category === ad.category && context.type === ad.type);
    return c.json(found.map(toCommercial));
  });
});
