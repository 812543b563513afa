import { amendSeed } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { memberUuid } from '../members/members';
import '../members/seller.seed';
import { addAds, findAd } from './ads';

// prettier-ignore
const ofNeighbours = [
  ['marie-lambert', 'paris', 'hobbies__books', 'Albums illustrés pour les petits', 25, 'Une vingtaine, lus et relus avec soin.'],
  ['marc-dubois', 'lyon', 'home__cooking', 'Batterie de casseroles en cuivre', 220, 'Cinq pièces, rétamées l’an dernier.'],
  ['thomas-martin', 'paris', 'home__audio_video', 'Enceintes de studio', 260, 'La paire, avec leurs pieds.'],
  ['marion-leroy', 'nantes', 'hobbies__sports', 'Veste de quart, taille M', 85, 'Deux saisons en mer, toujours étanche.'],
  ['claire-marchand', 'versailles', 'clothing__children', 'Cirés et bottes, 6 et 8 ans', 30, 'Jaunes, comme il se doit.'],
  ['etienne-roux', 'bordeaux', 'home__food_wine', 'Casier de cave pour cent bouteilles', 75, 'En chêne, démontable.'],
  ['martin-faure', 'lille', 'hobbies__music', 'Guitare classique trois quarts', 90, 'Idéale pour débuter, avec sa housse.'],
  ['yasmine-benali', 'lyon', 'hobbies__collection', 'Affiche ancienne des chemins de fer', 240, 'Entoilée, couleurs très fraîches.'],
  ['marine-gauthier', 'bordeaux', 'home__furniture', 'Lampe d’architecte articulée', 55, 'Vert d’eau, câble refait.'],
  ['julien-marty', 'paris', 'hobbies__bicycles', 'Deux draisiennes en bois', 50, 'De deux à quatre ans, selles réglables.'],
] as const;

addAds(() =>
  ofNeighbours.map(([account, place, category, title, price, description]) => ({
    account,
    place,
    category,
    title,
    price,
    description,
    nbPhotos: 2,
  })),
);

/** With those above, 25: two full pages and a short one. */
const others = [
  'chalet-au-pied-des-pistes',
  'appartement-traversant-pres-du-parc',
  'break-familial-premiere-main',
  'assistant-ou-assistante-d-agence',
  'cours-d-anglais-pour-lyceens',
  'manteau-en-laine-bleu-nuit',
  'piano-droit-d-etude',
  'taille-haie-a-preter',
  'deux-places-pour-un-soir-d-opera',
  'miroir-dore-de-cheminee',
  'six-chaises-cannees',
  'service-en-porcelaine-a-filet-bleu',
  'salon-de-jardin-en-fer-forge',
  'train-electrique-des-annees-soixante',
  'malle-de-voyage-ancienne',
];

amendSeed(() => {
  for (const slug of [...ofNeighbours.map((row) => slugOf(row[3])), ...others]) {
    const ad = findAd(slug);
    if (!ad) throw new Error(`There is no ad "${slug}" to bookmark`);
    ad.bookmarkedBy.push(memberUuid('member'));
  }
});
