/*
 * Fills the seller's account with ads in every state that STATES describes. Each row of goods
 * names its state, or none for an ad that is online, and the matching fields are spread over the
 * common ones. The rows are handed to addAds as a function when the module is loaded, so importing
 * it is what registers them. Of the 21 ads, the first twelve are online and the other nine share
 * the remaining states.
 */
import type { Ad } from '@sandbox/ads/Ad';
import { addAds } from '@sandbox/ads/ads';

/**
 * The shared start of the states that still await something. It is spread first so that a state
 * can override part of it: a draft replaces the publication type but keeps moderation pending,
 * while a refused ad does the opposite. The const assertion keeps 'pending' a literal type instead
 * of widening it to string.
 */
const waiting = { publicationStatus: { type: 'pending' }, moderationStatus: { type: 'pending' } } as const;

/** An ad's fields in each of its states. */
export const STATES = {
  online: {},
  draft: { ...waiting, status: 'draft', publicationStatus: { type: 'draft' }, nbVisits: 0 },
  inModeration: { ...waiting, status: 'submitted', nbVisits: 0 },
  unpaid: { ...waiting, status: 'waiting_for_payment', paymentStatus: { type: 'pending' }, nbVisits: 0 },
  refused: { ...waiting, status: 'submitted', moderationStatus: { type: 'rejected' }, nbVisits: 0 },
  paused: {
    status: 'submitted',
    publicationStatus: { type: 'pending' },
    older: { statusDetails: { type: 'starts_later', label: 'Annonce en pause' } },
  },
  archived: { status: 'unpublished', publicationStatus: { type: 'unpublished' } },
  deleted: { status: 'deleted', publicationStatus: { type: 'unpublished' } },
} satisfies Record<string, Partial<Ad>>;

// prettier-ignore
const goods: [category: string, title: string, price: number, description: string, state?: keyof typeof STATES][] = [
  ['home__antiques', 'Commode Louis-Philippe en noyer', 380, 'Quatre tiroirs, dessus de marbre gris, clé d’origine.'],
  ['home__furniture', 'Fauteuil en velours', 140, 'Retapissé il y a cinq ans, assise ferme.'],
  ['hobbies__books', 'Quarante romans reliés', 60, 'Classiques français, en un seul lot.'],
  ['home__cooking', 'Cocotte en fonte', 45, 'Six litres, émail en bon état.'],
  ['home__antiques', 'Miroir doré de cheminée', 290, 'Glace au mercure, un mètre quarante de haut.'],
  ['home__furniture', 'Six chaises cannées', 210, 'Cannage refait sur deux d’entre elles.'],
  ['home__cooking', 'Service en porcelaine à filet bleu', 160, 'Douze couverts, avec la soupière et deux plats.'],
  ['home__audio_video', 'Platine et cent disques de jazz', 320, 'Courroie neuve, pochettes bien conservées.'],
  ['home__gardening', 'Salon de jardin en fer forgé', 180, 'Une table ronde et quatre chaises, à repeindre.'],
  ['home__diy', 'Établi de menuisier en hêtre', 250, 'Avec sa presse. Prévoir deux personnes pour le porter.'],
  ['hobbies__toys', 'Train électrique des années soixante', 130, 'Deux locomotives, huit wagons et leurs rails.'],
  ['clothing__luggage', 'Malle de voyage ancienne', 110, 'Toile et lattes de bois, intérieur propre.'],

  ['home__furniture', 'Bibliothèque vitrée en merisier', 340, 'Deux portes, cinq étagères réglables.', 'draft'],
  ['hobbies__sports', 'Série de clubs de golf', 150, 'Pour droitier, avec le sac et le chariot.', 'draft'],
  ['home__antiques', 'Pendule de marbre noir', 190, 'Elle sonne les heures et les demies.', 'inModeration'],
  ['vehicles__classic', 'Cabriolet de 1968', 18500, 'Toujours garé à l’abri, capote récente.', 'unpaid'],
  ['hobbies__collection', 'Paire de sabres d’apparat', 420, 'Avec leurs fourreaux.', 'refused'],
  ['home__gardening', 'Tondeuse tractée', 120, 'Libre dès la vente de la maison.', 'paused'],
  ['home__furniture', 'Lit bateau en acajou', 260, 'Une place, avec son sommier.', 'archived'],
  ['home__cooking', 'Bassine à confiture en cuivre', 35, 'Quarante centimètres, avec son écumoire.', 'archived'],
  ['home__electronics', 'Machine à coudre à pédale', 70, 'Sur son meuble d’origine.', 'deleted'],
];

// The state's fields come last and would win over the common ones. An online ad adds nothing here,
// so its status is left to addAds. A sword pair marked 'refused', for example, gets the status
// 'submitted', a pending publication, a rejected moderation and no visits.
addAds(() =>
  goods.map(([category, title, price, description, state = 'online']) => ({
    account: 'seller',
    place: 'versailles',
    nbPhotos: 2,
    category,
    title,
    price,
    description,
    ...STATES[state],
  })),
);
