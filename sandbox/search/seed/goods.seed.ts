/*
 * Fills the sandbox with second-hand goods and clothes, built by combining short tables instead of
 * writing out each ad. Goods come from a thing and its kinds, clothes from a garment and its
 * sizes, and both end in listed and addAds. The title is also the key for picking condition,
 * handover and price, so rewording one may change the rest of its ad.
 */
import { addAds } from '../../ads/ads';
import { listed, pick, rounded } from './listed';

/**
 * The kinds are separated by "|" because they contain spaces and commas would be easy to confuse
 * with text. The price is a middle value, which the condition of each ad moves up or down.
 */
type Goods = [thing: string, usualPrice: number, kinds: string];

/**
 * Eight kinds of bicycle share these colours, so adding one here adds eight ads.
 */
const COLOURS = 'bleu|rouge|vert|jaune|gris';

/** Each kind of a thing is one ad. */
// prettier-ignore
const GOODS: Record<string, Goods[]> = {
  home__furniture: [
    ['Canapé', 480, 'trois places en lin|convertible bleu|en cuir fauve|d’angle gris|deux places en velours vert|en rotin'],
    ['Fauteuil', 160, 'club en cuir|crapaud jaune|scandinave en teck|à bascule|en osier|de lecture bleu'],
    ['Table', 240, 'ronde à rallonges|basse en noyer|de bistrot en marbre|de chevet|de cuisine en pin|haute en métal'],
    ['Lot de quatre chaises', 120, 'de bistrot|paillées|en hêtre|pliantes|des années cinquante'],
    ['Bibliothèque', 190, 'en chêne clair|modulable|sur mesure|basse en pin|tournante'],
    ['Lampe', 55, 'de bureau en laiton|en céramique|de chevet en opaline|d’atelier|en verre soufflé'],
    ['Bureau', 170, 'd’écolier|à cylindre|en noyer|de notaire|réglable en hauteur'],
    ['Lit', 230, 'deux places en chêne|gigogne|en fer forgé|superposé|cabane'],
  ],
  home__antiques: [
    ['Commode', 650, 'Empire en acajou|tombeau marquetée|de marine|provençale'],
    ['Horloge', 340, 'comtoise|de gare|de parquet anglaise|œil-de-bœuf'],
    ['Armoire', 520, 'normande|de mariage sculptée|parisienne|bretonne'],
  ],
  home__cooking: [
    ['Cocotte', 60, 'ovale rouge|ronde émaillée|en terre cuite|en cuivre étamé'],
    ['Service', 110, 'à thé en faïence|à poisson|de douze verres en cristal|à fondue|à café doré'],
  ],
  home__electronics: [
    ['Lave-linge', 190, 'hublot 8 kg|séchant|à chargement par le dessus|compact'],
    ['Lave-vaisselle', 170, 'encastrable|douze couverts|silencieux'],
    ['Réfrigérateur', 210, 'combiné|sous plan|rétro crème'],
  ],
  home__computer: [
    ['Ordinateur', 420, 'portable 13 pouces|portable 15 pouces|de bureau|tout-en-un|de jeu'],
    ['Écran', 130, '24 pouces|incurvé|de graphiste|32 pouces'],
  ],
  home__audio_video: [
    ['Platine vinyle', 180, 'révisée|automatique|à courroie'],
    ['Poste de radio', 70, 'à lampes|des années soixante|de voyage'],
    ['Appareil photo', 310, 'argentique|hybride|reflex et ses objectifs'],
  ],
  home__school: [['Manuels', 25, 'de seconde|de terminale|de droit|de médecine|de latin']],
  home__diy: [['Caisse à outils', 65, 'complète|de plombier|d’électricien|de menuisier'], ['Perceuse', 55, 'sans fil|à colonne|à percussion']],
  home__gardening: [['Arrosoir', 20, 'en zinc|en cuivre|de serre'], ['Lot de pots', 45, 'en terre cuite|vernissés|d’orangerie']],
  home__food_wine: [['Six bouteilles', 120, 'de bordeaux|de bourgogne blanc|de champagne|de côtes-du-rhône|de vin jaune']],
  home__beauty: [['Coffret', 40, 'de parfum|de rasage|de soins']],
  home__medical: [['Déambulateur', 60, 'pliant|à quatre roues'], ['Tensiomètre', 25, 'de poignet|à brassard']],
  hobbies__bicycles: [
    ['Vélo de ville', 190, COLOURS], ['Vélo de course', 620, COLOURS], ['Vélo électrique', 980, COLOURS],
    ['Vélo pliant', 430, COLOURS], ['Vélo tout-terrain', 340, COLOURS], ['Vélo d’enfant', 70, COLOURS],
    ['Vélo cargo', 2100, COLOURS], ['Vélo de randonnée', 560, COLOURS], ['Vélo d’appartement', 110, 'pliable|connecté|silencieux'],
  ],
  hobbies__sports: [
    ['Raquette', 60, 'de tennis|de padel|de badminton|de squash'],
    ['Skis', 170, 'de piste|de randonnée|de fond|pour enfant'],
    ['Planche', 260, 'de surf|à voile|de paddle gonflable'],
  ],
  hobbies__books: [
    ['Lot de livres', 35, 'd’art|de cuisine|d’histoire|de poche|pour la jeunesse|de voyage'],
    ['Bandes dessinées', 80, 'anciennes|de science-fiction|pour enfants'],
  ],
  hobbies__music: [
    ['Guitare', 240, 'folk|électrique|de flamenco|basse|manouche'],
    ['Piano', 1900, 'numérique|droit laqué|quart de queue'],
  ],
  hobbies__collection: [['Collection', 150, 'de timbres|de cartes postales|de fèves|de monnaies|de santons']],
  hobbies__toys: [['Ours en peluche', 25, 'ancien|géant|musical'], ['Jeu', 20, 'd’échecs en bois|de construction|de croquet|de quilles']],
  hobbies__other: [['Chevalet', 50, 'd’atelier|de campagne'], ['Drone', 280, 'pliable|avec caméra']],
  clothing__baby: [['Berceau', 90, 'en osier|à bascule|de voyage'], ['Poussette', 160, 'double|canne|tout-terrain']],
  clothing__jewellery: [['Bague', 420, 'ancienne en or|en saphir|Art déco'], ['Collier', 260, 'de perles|en argent|d’ambre']],
  clothing__luggage: [['Sac', 140, 'à main en cuir|de week-end|cabas tressé|à dos en toile'], ['Valise', 80, 'cabine|rigide|en cuir']],
  vehicles__accessories: [['Coffre de toit', 150, 'de 400 litres|pliable'], ['Quatre pneus', 180, 'd’hiver|sur jantes']],
};

/**
 * The share ties the price to the text that explains it. For a sofa at 480, "Comme neuf" gives 672
 * and "A bien vécu" gives 288, before rounding.
 */
const STATES: [text: string, shareOfPrice: number][] = [
  ['Comme neuf, n’a presque pas servi.', 1.4],
  ['En très bon état, toujours bien entretenu.', 1.2],
  ['En bon état, quelques traces d’usage.', 1],
  ['Nous déménageons et n’avons plus la place.', 0.8],
  ['A bien vécu, d’où son petit prix.', 0.6],
];

/**
 * Talk of wear makes no sense for food or beauty products, so their ads get another sentence. Only
 * the text changes: the share picked still applies, and six bottles at 120 may cost anything from
 * 72 to 168.
 */
const NEVER_OPENED = ['home__food_wine', 'home__beauty'];

const HANDOVERS = [
  'À retirer sur place, le soir ou le week-end.',
  'Je peux livrer dans le quartier.',
  'Visible sur rendez-vous.',
  'D’autres photos sur demande.',
];

// The two flatMaps remove the levels of category and thing, so addAds gets one flat list. A thing
// with five kinds gives five ads.
addAds(() =>
  Object.entries(GOODS).flatMap(([category, things]) =>
    things.flatMap(([thing, usualPrice, kinds]) =>
      kinds.split('|').map((kind) => {
        // Thing and kind are joined by a space, as in "Canapé trois places en lin", so a kind has
        // to read as the end of the title.
        const title = `${thing} ${kind}`;
        // Text and share come out of a single pick, which keeps a worn object from getting the
        // price of a new one.
        const [wear, share] = pick(`state ${title}`, STATES);
        const state = NEVER_OPENED.includes(category) ? 'Dans l’emballage d’origine, jamais ouvert.' : wear;
        // The handover has its own prefix in the key, so that its choice isn't made with the same
        // key as the condition.
        const description = `${state} ${pick(`handover ${title}`, HANDOVERS)}`;
        return listed({ category, title, description, price: rounded(usualPrice * share) });
      }),
    ),
  ),
);

/**
 * Gives pairs of a size code and its French label. The code goes into the attributes for the
 * filter, the label into the title for the reader.
 */
const sized = (sizes: string, label: (size: string) => string) => sizes.split(' ').map((size) => [size, label(size)]);
const adult = (sizes: string) => sized(sizes, (size) => `taille ${size.toUpperCase()}`);
/**
 * "4y" becomes "4 ans" and "18m" becomes "18 mois". The m is replaced only at the end of the text,
 * and the years come out ending in s, so the second replacement leaves them alone.
 */
const child = (sizes: string) => sized(sizes, (size) => size.replace('y', ' ans').replace(/m$/, ' mois'));
/**
 * Cuts off the two letters "sh": "sh38" becomes "pointure 38".
 */
const shoes = (sizes: string) => sized(sizes, (size) => `pointure ${size.slice(2)}`);

/**
 * One row gives as many ads as it has sizes. The search tests filter on sh38 and 4y, so at least
 * one garment must keep one of these codes for that test to find anything.
 */
const CLOTHES: [category: string, garment: string, price: number, sizes: string[][]][] = [
  ['clothing__women', 'Robe d’été en lin', 45, adult('xs s m l')],
  ['clothing__women', 'Manteau en cachemire', 180, adult('s m xl')],
  ['clothing__women', 'Pull marin', 35, adult('xxs m l')],
  ['clothing__women', 'Chaussures à brides', 60, shoes('sh37 sh38 sh39')],
  ['clothing__men', 'Veste en tweed', 110, adult('s m l xl')],
  ['clothing__men', 'Chemise en oxford', 25, adult('m l xxl')],
  ['clothing__men', 'Chaussures de ville', 95, shoes('sh41 sh42 sh44')],
  ['clothing__children', 'Manteau à capuche', 28, child('18m 4y 6y 10y')],
  ['clothing__children', 'Robe à smocks', 22, child('12m 3y 8y')],
  ['clothing__children', 'Baskets à scratch', 15, shoes('sh24 sh28 sh33')],
];

// The sizes are already pairs here, so the inner map takes each apart and makes one ad of it.
addAds(() =>
  CLOTHES.flatMap(([category, garment, price, sizes]) =>
    sizes.map(([size, label]) => {
      // The size has to be in the title, since the title is the key of the price: two sizes of one
      // garment may then cost different amounts.
      const title = `${garment}, ${label}`;
      const description = 'Une saison à peine, sans tache ni accroc. Essayage possible, envoi aussi.';
      // A linen dress at 45 is listed at 36, 45 or 54 before rounding.
      const share = pick(title, [0.8, 1, 1.2]);
      // The filter on clothing sizes compares the code, so the attribute must hold "sh38" and not
      // its label.
      return listed({ category, title, description, price: rounded(price * share), attributes: { size } });
    }),
  ),
);
