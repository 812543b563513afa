/*
 * Fills the sandbox with conversations, nearly all of them the main member's. SEED holds one named
 * row per situation, which other code can find through seededConversationId, and OLDER adds plain
 * question-and-answer exchanges that make the list longer than a page. Both become ConversationRow
 * values and go through seedConversation. In a line, the first number picks the author from the
 * row's pair, the second is the message's age in days, and a posting may follow the text.
 */
import { findAd } from '@sandbox/ads/ads';
import '@sandbox/ads/bookmarks.seed';
import { usedOptions } from '@sandbox/ads/paidServices';
import { PAUSED } from '@sandbox/bookings/rentals.seed';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { addRows, amendSeed } from '@sandbox/kit/seeded';
import type { Posting } from './conversations';
import { type ConversationRow, idOfRow, type Line, seedConversation } from './seedConversation';

/**
 * This ad, the cot and the sitter are the member's own, and olderRow names the three to decide who
 * asks. Another ad of hers used in OLDER has to be added there too, or she would be asking about
 * her own ad.
 */
const TABLE = 'table-de-ferme-en-chene-massif';
const COT = 'lit-a-barreaux-et-son-matelas';
const SITTER = 'baby-sitter-pour-les-sorties-d-ecole';
/**
 * Belongs to the member called english. It ties together the scouting conversation and the used
 * option at the end, both dated 2.5 days ago.
 */
const FLAT = 'deux-pieces-meuble-sur-cour';

/**
 * postMessage makes the other member the expected replier for such a message, and a later member's
 * message without it clears that again. It therefore belongs on the last line of a row: Awa's
 * question waits for the member, and the member's question about the bicycle waits for
 * secondFactor.
 */
const ASKS: Posting = { replyExpected: true };

/**
 * The url is there from the start, which marks the file as uploaded: a PUT for such a message is
 * answered with 409.
 */
const photo = (name: string, blurHash: string): Posting => ({
  attachment: { type: 'image/png', url: pictureUrl(name), imageData: { width: 1600, height: 1200, blurHash } },
});

/**
 * The order within each set matters: TWO_YEARS gives the first and third texts to the other
 * member, the second and fourth to the main one. The five sets come round four times, so exchange
 * 7 uses the third set. Ages shrink with the square of the distance to the end: the first exchange
 * is 1.1 + 2.02 × 361 = 730.32 days old, the last two 3.12 and 1.1. Each turn is 0.005 day, about
 * seven minutes, after the one before, which keeps the lines oldest first.
 */
const NEWS = [
  [
    'Tu serais libre pour un café cette semaine ?',
    'Jeudi matin, au marché ?',
    'Parfait, à jeudi.',
    'J’apporte ton plat.',
  ],
  [
    'Aurais-tu un plombier à me conseiller ?',
    'Oui, je te cherche son numéro.',
    'Merci, ça fuit de partout.',
    'Il peut passer demain.',
  ],
  [
    'Les enfants viennent samedi, tu te joins à nous ?',
    'Avec plaisir. J’apporte quoi ?',
    'Juste le dessert.',
    'Ce sera une tarte aux poires.',
  ],
  [
    'Je pars dix jours. Tu pourrais arroser mes plantes ?',
    'Bien sûr, laisse-moi la clé.',
    'Elle est chez la gardienne.',
    'Bon voyage !',
  ],
  [
    'J’ai fini le roman que tu m’as prêté.',
    'Alors, verdict ?',
    'Je n’ai pas dormi de la nuit.',
    'Je te passe la suite.',
  ],
];

/** Twenty exchanges of four messages, from two years ago to yesterday. */
const TWO_YEARS = Array.from({ length: 20 }, (_, index) =>
  NEWS[index % NEWS.length].map((text, turn): Line => [
    turn % 2 ? 0 : 1,
    1.1 + 2.02 * (19 - index) ** 2 - turn / 200,
    text,
  ]),
).flat();

// prettier-ignore
const SEED = {
  unread: { between: ['member', 'marc-dubois'], ad: TABLE, nbUnread: 3, lines: [
    [1, 1.05, 'Bonjour Camille, votre table est-elle toujours disponible ?'],
    [0, 1.02, 'Bonjour Marc, oui ! Elle mesure 2,20 m sur 90 cm.'],
    [1, 0.03, 'Elle irait très bien dans notre cuisine.'],
    [1, 0.025, 'Les pieds se démontent-ils ? Notre escalier est étroit.'],
    [1, 0.02, 'Je peux passer samedi matin avec une camionnette.'],
  ] },
  responseRequested: { between: ['member', 'awa-diallo'], ad: SITTER, nbUnread: 1, lines: [
    [1, 0.06, 'Bonjour, ma nièce est étudiante et libre les lundis et jeudis dès 16 h. Voulez-vous la rencontrer ?', ASKS],
  ] },
  responseAwaited: { between: ['member', 'secondFactor'], ad: 'velo-hollandais-trois-vitesses', nbUnread: 1, lines: [
    [0, 0.4, 'Bonjour Inès, le vélo conviendrait-il à quelqu’un d’1,65 m ? Je peux venir l’essayer demain.', ASKS],
  ] },
  attachments: { between: ['member', 'seller'], ad: 'fauteuil-en-velours', lines: [
    [0, 3.2, 'Bonjour, auriez-vous une photo du fauteuil à la lumière du jour ?'],
    [1, 3.1, 'La voici, prise ce matin.', photo('ads/home__furniture/fauteuil-en-velours-2', 'LiN17OIo~W?a?Hofj[xa-:t7M{jF')],
    [1, 3.099, '', photo('ads/home__furniture/fauteuil-en-velours-3', 'LYOzJOxu~W%M^+j[Rjj[?HoL9ZWB')],
    [1, 3.09, 'Et la facture du tapissier.', { attachment: { type: 'application/pdf', pdfData: { name: 'Facture du tapissier.pdf' } } }],
    [0, 2.1, 'Je vous en propose 90 €.', { isDeleted: true }],
    [0, 2.09, 'Il est superbe, je le prends. Mon adresse : https://plan.example.com/rue-des-tilleuls'],
    [1, 2.05, 'Pour votre sécurité, ne versez jamais d’acompte avant d’avoir vu l’objet.', { isSystemMessage: true }],
    [1, 2, 'Entendu, je vous le livre vendredi.'],
  ] },
  long: { between: ['member', 'charlotte-marquet'], lines: TWO_YEARS },
  withoutAd: { between: ['member', 'professional'], title: 'Estimation de notre appartement', lines: [
    [0, 5.3, 'Bonjour Sophie, feriez-vous une estimation de notre appartement ? Rien ne presse.'],
    [1, 5.1, 'Volontiers. Je peux passer mardi en fin de journée.'],
    [0, 5, 'Mardi 18 h, c’est noté. Merci !'],
  ] },
  withoutMessages: { between: ['member', 'english'], ad: 'cours-d-anglais-pour-lyceens', opened: 4.2, lines: [] },
  anonymous: { between: ['member', 'leakedPassword'], ad: 'piano-droit-d-etude', lines: [
    [0, 6.4, 'Bonjour, quand le piano a-t-il été accordé pour la dernière fois ?'],
    [1, 6.1, 'Il y a six mois. Vous pouvez venir l’essayer un soir.'],
  ] },
  deactivated: { between: ['member', 'locked'], ad: TABLE, status: 'disabled', lines: [
    [1, 7, 'Je suis à l’étranger. Envoyez-moi vos coordonnées bancaires, un transporteur passera.'],
  ] },
  rentalWithoutBooking: { between: ['member', 'host'], ad: PAUSED, lines: [
    [0, 9.5, 'Bonjour Antoine, les chiens sont-ils acceptés à la longère ?'],
    [1, 9.2, 'Bonjour Camille, oui, et le jardin est clos.'],
  ] },
  scouting: { between: ['english', 'professional'], ad: FLAT, flag: 'pro-real-estate-scouting', nbUnread: 1, lines: [
    [1, 2.5, 'Bonjour, j’ai plusieurs dossiers solides pour un meublé dans votre quartier. Puis-je vous les présenter ?'],
  ] },
} satisfies Record<string, ConversationRow>;

/**
 * SEED is checked with satisfies and so keeps its literal keys: a misspelt name here fails to
 * compile. The id is derived from the row, so nothing has to be stored.
 */
export const seededConversationId = (name: keyof typeof SEED) => idOfRow(SEED[name]);

/** The member's older exchanges: with whom, about what, the question and its answer. She asks, unless the ad is hers. */
// prettier-ignore
const OLDER = [
  ['thomas-martin', TABLE, 'Bonjour, la table a-t-elle des rallonges ?', 'Non, mais on y tient à huit.'],
  ['seller', 'cocotte-en-fonte', 'Quelle est la contenance de la cocotte ?', 'Six litres, de quoi nourrir une tablée.'],
  ['linh-nguyen', COT, 'Le lit est-il encore à donner ?', 'Oui, il vous attend.'],
  ['marie-lambert', 'albums-illustres-pour-les-petits', 'Pour quel âge sont ces albums ?', 'De trois à six ans.'],
  ['elise-fournier', SITTER, 'Ma fille a 19 ans et son brevet d’animatrice. Cela vous irait ?', 'Très bien, qu’elle m’appelle.'],
  ['english', FLAT, 'L’appartement est-il libre à la rentrée ?', 'Oui, à partir du 1er.'],
  ['martin-faure', 'guitare-classique-trois-quarts', 'La housse est-elle fournie ?', 'Oui, avec un jeu de cordes neuves.'],
  ['yasmine-benali', TABLE, 'Accepteriez-vous 380 € ?', 'Je préfère attendre un peu, désolée.'],
  ['seller', 'six-chaises-cannees', 'Les vendriez-vous par quatre ?', 'Je préfère ne pas les séparer.'],
  ['samuel-cohen', COT, 'Le sommier se règle-t-il en hauteur ?', 'Oui, il a trois positions.'],
  ['claire-marchand', 'cires-et-bottes-6-et-8-ans', 'Quelle est la pointure des bottes ?', 'Du 30 et du 33.'],
  ['julien-marty', 'deux-draisiennes-en-bois', 'Vous en reste-t-il une ?', 'Il me reste la rouge.'],
  ['pauline-masson', SITTER, 'Dans quel quartier est l’école ?', 'À cinq minutes de la mairie.'],
  ['seller', 'miroir-dore-de-cheminee', 'La glace est-elle d’origine ?', 'Oui, avec quelques piqûres.'],
  ['marine-gauthier', 'lampe-d-architecte-articulee', 'Se fixe-t-elle par une pince ?', 'Par une pince ou sur son socle.'],
  ['pierre-martel', TABLE, 'Le plateau est-il ciré ou verni ?', 'Ciré, une fois par an.'],
  ['secondFactor', 'manteau-en-laine-bleu-nuit', 'Le manteau taille-t-il grand ?', 'Un peu, il ira à un 40.'],
  ['etienne-roux', 'casier-de-cave-pour-cent-bouteilles', 'Tient-il dans un coffre de break ?', 'Oui, une fois démonté.'],
  ['simon-marteau', COT, 'Pourriez-vous le garder jusqu’à la fin du mois ?', 'Bien sûr, rien ne presse.'],
  ['seller', 'quarante-romans-relies', 'Auriez-vous la liste des titres ?', 'Je vous la prépare ce soir.'],
  ['thomas-martin', 'enceintes-de-studio', 'Peut-on venir les écouter ?', 'Quand vous voulez, avec vos disques.'],
  ['lea-marchal', SITTER, 'Cherchez-vous aussi quelqu’un le mercredi ?', 'Non, seulement les soirs d’école.'],
  ['marion-leroy', 'veste-de-quart-taille-m', 'Est-elle encore bien étanche ?', 'Elle a passé tout l’été en mer.'],
  ['host', 'taille-haie-a-preter', 'Pourrais-je l’emprunter ce week-end ?', 'Passez vendredi soir.'],
  ['marc-dubois', 'batterie-de-casseroles-en-cuivre', 'Sont-elles étamées ?', 'Oui, refaites l’an dernier.'],
  ['diego-martinez', TABLE, 'Livrez-vous en banlieue ?', 'Non, je n’ai pas de voiture.'],
  ['seller', 'malle-de-voyage-ancienne', 'La serrure fonctionne-t-elle ?', 'Oui, et j’ai la clé.'],
  ['yasmine-benali', 'affiche-ancienne-des-chemins-de-fer', 'Est-ce un tirage d’époque ?', 'De 1932, et entoilé.'],
];

/**
 * The asker comes first in the pair, because the question is written by author 0. Thomas asks
 * about the member's table, giving [thomas-martin, member]; she asks about the seller's casserole,
 * giving [member, seller].
 */
function olderRow([other, ad, question, answer]: string[], index: number): ConversationRow {
  // Gives 11 days for the first row, 12.6 for the second, 15.4 for the third and 475.4 for the
  // last, so the list follows the order of OLDER. Starting at 11 puts these rows below the named
  // ones, whose latest activity is at most 9.2 days old.
  const days = 11 + index ** 2 * 0.6 + index;
  // The question is 0.1 day, or 2.4 hours, older than its answer and has to come first. The unread
  // row has index 11: behind the member's ten named rows and eleven older ones it is 22nd, past a
  // page of 20. Its answer is the other member's, as one's own messages don't count as unread.
  return {
    between: [TABLE, COT, SITTER].includes(ad) ? [other, 'member'] : ['member', other],
    ad,
    lines: [
      [0, days + 0.1, question],
      [1, days, answer],
    ],
    // One on the second page.
    nbUnread: ad === 'deux-draisiennes-en-bois' ? 1 : 0,
  };
}

// Object.values is given the wide row type so that the named rows and the computed ones fit in one
// array.
amendSeed(() => [...Object.values<ConversationRow>(SEED), ...OLDER.map(olderRow)].forEach(seedConversation));

// The assertion relies on the flat being among the seeded ads when this function runs; renaming
// that ad would make it throw.
addRows(usedOptions, () => [{ adUuid: findAd(FLAT)!.uuid, type: 'real_estate_scouting', createdAt: daysAgo(2.5) }]);
