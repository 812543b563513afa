/*
 * Turns the raw attributes of an ad into labelled texts in the reader's language. `wordedFieldsOf`
 * walks through `ROWS`, whose order is that of the result, skips what is absent or not meant for a
 * row, and lets the row's `write` word the value.
 */
import type { Member } from '../members/Member';
import type { Ad } from './Ad';

type Language = 'fr' | 'en';
type Texts = Record<Language, string>;

/**
 * French is the fallback, for a visitor without an account as for any locale that doesn't start
 * with "en".
 */
const languageOf = (reader?: Member): Language => (reader?.locale.startsWith('en') ? 'en' : 'fr');

const plural = (count: number, [one, many]: [string, string]) => `${count} ${count > 1 ? many : one}`;
const number = (value: unknown, language: Language) => Number(value).toLocaleString(language);
const withUnit = (unit: string) => (value: unknown, language: Language) => `${number(value, language)} ${unit}`;
/**
 * Noon UTC keeps the calendar day the same when the server's time zone is a few hours off;
 * midnight would slip to the day before west of Greenwich.
 */
const day = (value: unknown, language: Language) =>
  new Date(`${value}T12:00:00Z`).toLocaleDateString(language === 'en' ? 'en-GB' : 'fr', { dateStyle: 'long' });

function ageOf(birthday: unknown) {
  const [born, today] = [new Date(`${birthday}`), new Date()];
  // Must come before the next line, which moves `born` to this year's birthday. Born on 2019-09-10
  // and read on 2024-05-01: 5 years, less 1 because the birthday is still ahead, so 4.
  const years = today.getUTCFullYear() - born.getUTCFullYear();
  born.setUTCFullYear(today.getUTCFullYear());
  return born > today ? years - 1 : years;
}

const AGES: Record<string, Record<Language, [one: string, many: string]>> = {
  m: { fr: ['mois', 'mois'], en: ['month', 'months'] },
  y: { fr: ['an', 'ans'], en: ['year', 'years'] },
};
const NAMED_SIZES: Record<string, Texts> = {
  prema: { fr: 'Prématuré', en: 'Premature' },
  birth: { fr: 'Naissance', en: 'Newborn' },
  'sh50+': { fr: '50 et plus', en: '50 and over' },
};
/**
 * Looser than the pattern in `sizeText`, so that "sh50+" also counts as a shoe size, though its
 * text comes from `NAMED_SIZES`.
 */
const isShoe = (size: unknown) => /^sh\d/.test(`${size}`);

/** "sh385" is a shoe's 38.5, "12m" a baby's size, "xl" an adult's. */
function sizeText(size: unknown, language: Language) {
  // "sh385" gives "38" and "5", hence 38.5, written "38,5" in French. "sh50+" doesn't match and
  // goes on to the names below.
  const [, shoe, half] = /^sh(\d\d)(5?)$/.exec(`${size}`) ?? [];
  if (shoe) return number(Number(shoe) + (half ? 0.5 : 0), language);
  const [, count, unit] = /^(\d+)([my])$/.exec(`${size}`) ?? [];
  if (unit) return plural(Number(count), AGES[unit][language]);
  // A size that has no name here is shown in capitals, so "xl" becomes "XL".
  return NAMED_SIZES[`${size}`]?.[language] ?? `${size}`.toUpperCase();
}

interface Row {
  attribute: string;
  id: string;
  label: Texts;
  /** As it is when absent. */
  write?(value: unknown, language: Language): string;
  /**
   * Lets two rows share one attribute: `size` goes either to clothing or to shoes, never to both.
   */
  isMeant?(value: unknown): boolean;
}

/**
 * Years have no `write`, so they stay plain text; `number` would group their digits, as in
 * "2,019".
 */
const ROWS: Row[] = [
  { attribute: 'nbPieces', id: 'nb_pieces', label: { fr: 'Pièces', en: 'Rooms' } },
  { attribute: 'nbRooms', id: 'nb_rooms', label: { fr: 'Chambres', en: 'Bedrooms' } },
  {
    attribute: 'nbSquareMeters',
    id: 'nb_square_meters',
    label: { fr: 'Surface', en: 'Surface' },
    write: withUnit('m²'),
  },
  {
    attribute: 'nbKilometers',
    id: 'nb_kilometers',
    label: { fr: 'Kilométrage', en: 'Mileage' },
    write: withUnit('km'),
  },
  {
    attribute: 'yearOfCirculation',
    id: 'year_of_circulation',
    label: { fr: 'Mise en circulation', en: 'First registered' },
  },
  { attribute: 'purchaseYear', id: 'purchase_year', label: { fr: 'Année d’achat', en: 'Year of purchase' } },
  {
    attribute: 'birthday',
    id: 'age',
    label: { fr: 'Âge', en: 'Age' },
    write: (birthday, language) => plural(ageOf(birthday), AGES.y[language]),
  },
  { attribute: 'nbChildren', id: 'nb_children', label: { fr: 'Enfants', en: 'Children' } },
  { attribute: 'nbPlaces', id: 'nb_seats', label: { fr: 'Places', en: 'Seats' } },
  { attribute: 'nbGuests', id: 'nb_guests', label: { fr: 'Invités', en: 'Guests' }, write: number },
  { attribute: 'nbTickets', id: 'nb_tickets', label: { fr: 'Billets', en: 'Tickets' } },
  { attribute: 'eventDate', id: 'event_date', label: { fr: 'Date', en: 'Date' }, write: day },
  {
    attribute: 'size',
    id: 'clothing_size',
    label: { fr: 'Taille', en: 'Size' },
    write: sizeText,
    isMeant: (size) => !isShoe(size),
  },
  { attribute: 'size', id: 'shoe_size', label: { fr: 'Pointure', en: 'Shoe size' }, write: sizeText, isMeant: isShoe },
];

/** The characteristics that the older form of an ad also lists, ready to be shown to this reader. */
export function wordedFieldsOf({ attributes }: Ad, reader?: Member) {
  const language = languageOf(reader);
  return ROWS.flatMap(({ attribute, id, label, write = String, isMeant = () => true }) => {
    const value = attributes[attribute];
    // A 0 is kept and shown; only null, undefined and empty text count as absent.
    if (value == null || value === '' || !isMeant(value)) return [];
    return { id, label: label[language], value, value_text: write(value, language) };
  });
}
