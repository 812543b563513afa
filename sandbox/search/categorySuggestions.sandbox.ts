/*
 * Suggests categories for a few typed words by scoring each row of a fixed word table against
 * them. The table is split into words once, when the module loads, and each request reads it
 * without changing it. A request splits its text with the same wordsOf, scores the rows, drops
 * those that match nothing or are excluded, sorts the rest by score and answers with the first
 * few.
 */
import { queryOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { wordsOf } from '../ads/searchConditions';

/** The French and English words that bring up each category. Between equals, the first row wins. */
// prettier-ignore
const WORDS = {
  realestate__rent: 'appartement studio maison louer location meublé pièces loft apartment flat house rent',
  realestate__sale: 'appartement studio maison villa terrain parking vendre vente pièces apartment flat house land sale',
  vacations__rentals: 'maison appartement villa chalet gîte vacances location mer plage house cottage holiday beach',
  realestate__share: 'colocation chambre appartement flatshare room roommate',
  vacations__guest_rooms: 'chambre hôtes nuit guest room breakfast',
  home__furniture: 'canapé fauteuil table chaise commode buffet armoire lit lampe bureau tapis miroir bibliothèque sofa armchair chair bed lamp desk rug',
  home__antiques: 'commode miroir horloge pendule ancien antique clock mirror',
  home__cooking: 'cocotte casserole assiettes verres vaisselle porcelaine table pan plates glasses',
  home__electronics: 'lave réfrigérateur aspirateur four cafetière fridge oven washer',
  home__computer: 'ordinateur écran téléphone tablette console computer laptop phone screen',
  home__audio_video: 'enceintes platine télévision photo écran casque speakers camera television',
  home__school: 'cartable calculatrice manuels schoolbag calculator',
  home__diy: 'perceuse établi outils échelle drill tools ladder',
  home__gardening: 'tondeuse jardin plantes arrosoir mower garden plants',
  home__food_wine: 'vin champagne miel huile wine honey',
  home__beauty: 'parfum soins perfume beauty',
  home__medical: 'béquilles déambulateur fauteuil crutches wheelchair',
  hobbies__bicycles: 'vélo vtt trottinette draisienne tandem bike bicycle',
  hobbies__sports: 'vélo skis raquette golf surf tente bike racket tent',
  hobbies__books: 'livres romans albums bd books novels',
  hobbies__music: 'piano guitare violon flûte guitar violin',
  hobbies__collection: 'timbres affiche vinyles collection stamps poster',
  hobbies__toys: 'jouets jeu poupée peluche puzzle train toys game doll',
  vehicles__cars: 'voiture berline citadine break monospace car',
  vehicles__classic: 'voiture cabriolet collection car classic',
  vehicles__bikes: 'moto scooter quad motorbike bike',
  vehicles__boats: 'bateau voilier caravane boat caravan',
  vehicles__accessories: 'pneus coffre voiture vélo tyres car',
  vehicles: 'voiture véhicule car vehicle',
  clothing__women: 'robe jupe manteau veste pull chaussures femme dress skirt coat shoes women',
  clothing__men: 'costume chemise manteau veste pull chaussures homme suit shirt coat shoes men',
  clothing__children: 'enfant manteau robe chaussures children coat shoes',
  clothing__baby: 'poussette berceau bébé lit pushchair stroller cot baby',
  clothing__jewellery: 'montre bague collier watch ring necklace',
  clothing__luggage: 'sac valise foulard bag suitcase scarf',
  service__childcare: 'baby sitter babysitter nounou garde enfant nanny childcare',
  service__teaching: 'cours soutien professeur piano guitare anglais lessons tutor',
  service__car_sharing: 'covoiturage trajet carpool ride',
  service__one_time: 'ménage déménagement aide jardin cleaning moving help',
  service__events: 'salle mariage réception venue wedding',
  job__full_time: 'emploi poste cdi cdd job position',
  job__internship: 'stage alternance internship apprenticeship',
  animals: 'chat chaton chien chiot cheval cat kitten dog puppy horse',
  event__tickets: 'places billets concert opéra théâtre tickets theatre',
  event__travel: 'billets train tickets',
  non_profit: 'bénévoles association scouts volunteers charity',
  // The service knows categories that the application doesn't.
  hobbies__drones: 'drone',
  hobbies__other: 'drone maquette chevalet easel',
};

/**
 * Object.entries keeps the order in which the rows are written, and the handler relies on that
 * order to settle equal scores. Moving a row can therefore change what is suggested.
 */
const TABLE = Object.entries(WORDS).map(([name, words]) => ({ name, words: wordsOf(words) }));

export default sandboxModule(({ api }) => {
  api.get('/v2/ad_category_suggestions', (c) => {
    // Without a limit the answer holds at most five rows, and without an exclude no category is
    // held back.
    const { q = '', limit = '5', exclude = [] } = queryOf(c);
    // The typed text must go through the same split as the table, because the scoring compares
    // whole words by plain equality.
    const typed = wordsOf(String(q));
    // The last word may be unfinished.
    const begun = typed.slice(-1).filter((word) => word.length > 2);
    // A typed word found in the row counts 1, and the unfinished last word adds 0.5 when some word
    // of the row starts with it, so a last word that is already complete counts 1.5. For "holiday
    // house", vacations__rentals has both words and gets 2.5, while realestate__rent gets 1.5 for
    // "house" alone. "pousse" gets 0.5 through "poussette".
    const scoreOf = (words: string[]) =>
      typed.filter((word) => words.includes(word)).length +
      begun.filter((start) => words.some((word) => word.startsWith(start))).length / 2;

    // The exclusion comes before the cut to the limit, so an excluded category doesn't use up a
    // place. Wrapping exclude in a list and flattening it accepts one name as well as several. The
    // sort is stable, which leaves equal scores in table order.
    const found = TABLE.map(({ name, words }) => ({ name, score: scoreOf(words) }))
      .filter(({ name, score }) => score > 0 && ![exclude].flat().includes(name))
      .sort((a, b) => b.score - a.score);
    // The limit arrives as text. One that isn't a number becomes NaN, which slice takes as 0, so
    // the answer is then empty.
    return c.json(found.slice(0, Number(limit)));
  });
});
