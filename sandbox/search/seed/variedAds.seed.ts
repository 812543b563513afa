/*
 * Adds the ads that aren't drawn from the property market, in two batches. The first derives 21
 * vehicles from a small table, working out price and mileage from the age. The second takes
 * hand-written rows for jobs, services, events, animals and the like, along with ads that seek,
 * give, lend or exchange something. Both pass through `listed`, which fills in a town, an owner
 * and photos where a row names none. The small helpers before the rows hold the fields that
 * several of them share.
 */
import { addAds } from '../../ads/ads';
import { inDays } from '../../calendars/calendars';
import { places } from '../../places/places';
import { BY_ASSOCIATION, BY_GARAGE, listed, rounded, town, type Listing } from './listed';

/**
 * `newPrice` and `kmAYear` describe the model, and each entry of `years` makes one ad. The order
 * of `years` matters: the second entry is the one that the garage sells, so a model with a single
 * year would have no ad there.
 */
const VEHICLES: [category: string, name: string, newPrice: number, kmAYear: number, years: number[]][] = [
  ['vehicles__cars', 'Citadine cinq portes', 19_000, 8000, [2012, 2016, 2019, 2022]],
  ['vehicles__cars', 'Berline hybride', 34_000, 15_000, [2015, 2018, 2021]],
  ['vehicles__cars', 'Monospace sept places', 36_000, 17_000, [2011, 2017, 2020]],
  ['vehicles__cars', 'Voiture électrique', 31_000, 9000, [2019, 2021, 2023]],
  ['vehicles__bikes', 'Scooter 125', 4200, 3500, [2014, 2018, 2022]],
  ['vehicles__bikes', 'Moto routière', 12_000, 5000, [2010, 2020]],
  ['vehicles__classic', 'Coupé de collection', 90_000, 1800, [1964, 1972, 1985]],
];

addAds(() =>
  VEHICLES.flatMap(([category, name, newPrice, kmAYear, years]) =>
    years.map((yearOfCirculation, index) => {
      // Counted from a fixed year, so prices and mileages stay the same whenever the seed runs. A
      // year after 2025 would make the age negative, which gives a price above the new one and a
      // mileage below zero.
      const age = 2025 - yearOfCirculation;
      // A vehicle loses 12% of its value a year, down to a fifth of the new price. The 2019
      // "Citadine" is 6 years old: 19,000 × 0.88^6 is about 8,824, rounded to 8,800, with 48,000
      // km. The floor takes over at 13 years, where 0.88^13 is about 0.19, so the 2012 one costs
      // 3,800 and the three classic coupés cost 18,000 each, whatever their year.
      return listed({
        ...(index === 1 && { ...BY_GARAGE, place: places.lille }),
        category,
        title: `${name} de ${yearOfCirculation}`,
        description: 'Entretien suivi, factures à l’appui. Essai possible sur rendez-vous.',
        price: rounded(newPrice * Math.max(0.88 ** age, 0.2)),
        nbPhotos: 3,
        attributes: { yearOfCirculation, nbKilometers: age * kmAYear },
      });
    }),
  ),
);

/**
 * The price has to be written out even when there is none, as `undefined`, because the description
 * comes after it. `more` can set whatever `listed` accepts, and may replace the fields before it.
 */
type Row = [category: string, title: string, price: number | undefined, description: string, more?: Partial<Listing>];

/**
 * Returns a whole `attributes` object. Spreads don't merge nested objects, so a row that spreads
 * this and also sets `attributes` keeps only the later of the two.
 */
const job = (businessSector: string, contractType: string) => ({ attributes: { businessSector, contractType } });
/**
 * The date is relative to the moment of the call, so `event(6, 2)` stays six days ahead of each
 * seeding. That is why `rows` is a function: a plain array would fix the dates when the module
 * loads. Private sales leave `nbTickets` undefined.
 */
const event = (days: number, nbTickets?: number) => ({ attributes: { eventDate: inDays(days), nbTickets } });
/**
 * Holds the locale and the town but not the currency, which the London rows add themselves. The
 * English ad in Paris sets its own locale instead of spreading this, since it would otherwise move
 * to London.
 */
const inEnglish = { rootLocale: 'en', place: places.london } as const;
/**
 * Brest isn't taken from `places`, so it is built here; `town` sets the country to France. If no
 * verified individual lives there, `listed` gives these ads an owner from another town.
 */
const inBrest = { place: town('Brest', '29200', 48.3905, -4.486), nbPhotos: 2 };
/**
 * Nobody has a picture of what they are still looking for. The 0 has to be explicit: left out,
 * `listed` would draw a number of photos from the slug.
 */
const wanted = { type: 'looking_for', nbPhotos: 0 } as const;

// prettier-ignore
const rows = (): Row[] => [
  ['realestate__sale__new', 'Résidence neuve au bord du fleuve', 289_000, 'Du deux au cinq-pièces, livraison dans dix-huit mois.', { place: places.nantes, nbPhotos: 4, attributes: { propertyType: 'apartment' } }],
  ['vehicles__boats', 'Voilier de huit mètres', 14_500, 'Quatre couchettes, voiles de l’an dernier.', inBrest],
  ['vehicles__boats', 'Dériveur et sa remorque', 1900, 'Parfait pour apprendre en famille.', inBrest],
  ['clothing__men', 'Pull de marin en laine vierge', 50, 'Tricoté serré, boutonné sur l’épaule.', { ...inBrest, attributes: { size: 'l' } }],

  ['job__full_time', 'Comptable en cabinet', 3100, 'Un portefeuille d’artisans et de commerçants.', job('consulting_auditing', 'permanent_contract')],
  ['job__full_time', 'Chef ou cheffe de partie', 2400, 'Cuisine de saison, fermé le dimanche et le lundi.', job('hotel_restaurant', 'permanent_contract')],
  ['job__full_time', 'Responsable informatique', 5200, 'Une équipe de six, deux jours de télétravail.', job('it_telecommunications', 'permanent_contract')],
  ['job__internship', 'Stage en communication', 900, 'Six mois dans une maison d’édition.', job('communication_advertising', 'internship')],
  ['job__internship', 'Alternance en ébénisterie', 1100, 'Restauration de meubles anciens.', job('art_culture_leisure', 'apprenticeship_work_study')],
  ['job__replacement', 'Remplacement en cabinet de kinésithérapie', 4200, 'Deux mois, logement possible.', job('medical_health', 'freelance')],
  ['job__civic_service', 'Service civique auprès de personnes âgées', 620, 'Visites, lectures et sorties.', { ...BY_ASSOCIATION, ...job('other', 'civic_service') }],
  ['job__exchange', 'Un an dans une librairie de Montréal', 2000, 'Conseil et animation de rencontres.', job('retail_distribution', 'fixed_term_contract')],

  ['service__childcare', 'Étudiante pour vos soirées', 11, 'Cinq ans de baby-sitting, brevet de secourisme.'],
  ['service__childcare', 'Nounou à temps plein', 14, 'Quinze ans auprès des tout-petits, références à l’appui.'],
  ['service__childcare', 'Garde du mercredi, en anglais', 18, 'Jeux, cuisine et sorties au parc.'],
  ['service__teaching', 'Cours de mathématiques', 40, 'Du collège aux classes préparatoires.'],
  ['service__teaching', 'Cours de piano à domicile', 35, 'Enfants et adultes, tous niveaux.'],
  ['service__car_sharing', 'Covoiturage de Paris à Nantes', 30, 'Chaque vendredi soir, trois places.', { place: places.paris }],
  ['service__one_time', 'Petits travaux et montage de meubles', 30, 'Soigneux et outillé.'],
  ['service__events', 'Orangerie pour vos réceptions', 2400, 'Cent vingt couverts, ouverte sur un parc.'],

  ['event__tickets', 'Deux places pour un concert de jazz', 90, 'Au parterre, dixième rang.', event(6, 2)],
  ['event__tickets', 'Quatre places de théâtre', 160, 'En matinée, dans une loge.', event(20, 4)],
  ['event__tickets', 'Une place pour un ballet', 75, 'Premier balcon, de face.', event(45, 1)],
  ['event__travel', 'Billet de train de Paris à Lyon', 45, 'Départ le matin, en seconde.', { ...event(4, 1), place: places.paris }],
  ['event__travel', 'Trois billets de train pour Bordeaux', 150, 'Un carré famille, départ à midi.', { ...event(30, 3), place: places.paris }],
  ['event__private_sales', 'Vide-dressing entre amies', undefined, 'De dix à dix-huit heures, thé offert.', event(9)],
  ['event__private_sales', 'Vente de céramiques à l’atelier', undefined, 'Pièces uniques et fins de série.', event(37)],

  ['animals', 'Chaton sevré cherche une famille', undefined, 'Joueur, propre, habitué aux enfants.', { type: 'give' }],
  ['animals', 'Chiot labrador', 1100, 'Vacciné et identifié, parents visibles.'],
  ['non_profit', 'Bénévoles pour l’aide aux devoirs', undefined, 'Une heure par semaine suffit.', { ...BY_ASSOCIATION, place: places.nantes }],
  ['non_profit', 'Braderie au profit du quartier', undefined, 'Livres, jouets et vêtements à petits prix.', { ...BY_ASSOCIATION, place: places.nantes }],

  ['home__furniture', 'Oak dining table, seats six', 380, 'Solid and lovely, collection only.', { ...inEnglish, currency: 'GBP' }],
  ['service__teaching', 'French lessons for children', 30, 'Native speaker, at your home or online.', { ...inEnglish, currency: 'GBP' }],
  ['hobbies__books', 'A shelf of classic novels', 40, 'Thirty hardbacks in good condition.', { rootLocale: 'en', place: places.paris }],

  ['realestate__rent', 'Jeune couple cherche un deux-pièces', 1100, 'Deux contrats stables, garants.', { ...wanted, attributes: { propertyType: 'apartment', nbPieces: 2, nbSquareMeters: 40 } }],
  ['realestate__sale', 'Famille cherche une maison avec jardin', 650_000, 'Quatre chambres, travaux acceptés.', { ...wanted, attributes: { propertyType: 'home', nbPieces: 6, nbSquareMeters: 140 } }],
  ['vacations__rentals', 'Cherche une maison pour quinze jours en août', 200, 'Nous sommes six, sans animaux.', { ...wanted, attributes: { nbBedrooms: 3, nbSleepingPlaces: 6 } }],
  ['hobbies__music', 'Cherche un violoncelle d’étude', 800, 'Trois quarts, pour ma fille.', wanted],
  ['vacations__rentals', 'Échange notre chalet contre la mer', undefined, 'Deux semaines en juillet.', { type: 'exchange', place: places.megeve, attributes: { propertyType: 'chalet', nbBedrooms: 3, nbSleepingPlaces: 6 } }],
  ['realestate__rent', 'Échange un trois-pièces pour un an', undefined, 'Contre un logement semblable à Lyon.', { type: 'exchange', place: places.paris, attributes: { propertyType: 'apartment', nbPieces: 3, nbSquareMeters: 60 } }],
  ['home__furniture', 'Étagère en pin à donner', undefined, 'À prendre avant la fin du mois.', { type: 'give' }],
  ['hobbies__books', 'Carton de romans policiers à donner', undefined, 'Une soixantaine, en poche.', { type: 'give' }],
  ['home__diy', 'Ponceuse à parquet à prêter', undefined, 'Pour un week-end, abrasifs à votre charge.', { type: 'lending' }],
  ['hobbies__sports', 'Tente familiale à prêter', undefined, 'Six places, hors mois d’août.', { type: 'lending' }],
];

// `more` is spread last, so its fields win, and an absent one adds nothing. The evening childcare
// ad has no `more`: `listed` draws its town from the title, then a neighbour and photos. The civic
// service ad names the association but no place, so its town is drawn too and need not be Nantes,
// where that member lives. Prices here are kept as written, without `rounded`.
addAds(() =>
  rows().map(([category, title, price, description, more]) => listed({ category, title, price, description, ...more })),
);
