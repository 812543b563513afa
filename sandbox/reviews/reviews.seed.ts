/*
 * Fills the shared `reviews` with a fixed set that covers the statuses, replies, missing ratings
 * and both sides of a stay. Each short row names people, ads and stays in readable form, and
 * `seedReview` resolves them into a full `Review`, with `answersOf` expanding the ticked words.
 * The bare imports load the seeds of ads and bookings before this module's own code runs. Dates
 * are given as an age in days, so the set doesn't grow old.
 */
import { findAd } from '@sandbox/ads/ads';
import '@sandbox/ads/characteristics.seed';
import '@sandbox/ads/sections.seed';
import '@sandbox/bookings/bookings.seed';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { addRows } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { memberUuid } from '@sandbox/members/members';
import { questionsFor, type Role } from './questions';
import { type Review, reviews } from './reviews';
import { CHALET, findStay, HOUSE, type StayName, stayUuid } from './stays';

/**
 * `rating` is optional here as in `Review`. A row without one still counts as a review, but
 * `reviewFiguresOf` leaves it out of the mean.
 */
interface Row extends Pick<Review, 'rating' | 'text'>, Partial<Pick<Review, 'status'>> {
  /** An account, or the vanity of a member who has none. */
  from: string;
  /**
   * The host when left out.
   */
  to?: string;
  /**
   * The age of the review. A reply is dated one day after it: with 26 days, the reply is 25 days
   * old.
   */
  days: number;
  /**
   * Used only when `stay` yields no ad, since the ad of a booking comes first.
   */
  ad?: string;
  /**
   * Links the row to a seeded booking. It takes `ticked` as well for the review to get its
   * `booking`.
   */
  stay?: StayName;
  /** The words of the predefined answers that were ticked: they make it the review of a stay. */
  ticked?: string[];
  /**
   * The words of the reply. An empty text counts as no reply.
   */
  reply?: string;
}

/**
 * Spread at the start of a row, so that the row could still override a field. Its `to` takes the
 * place of the default host.
 */
const ROOM = { to: 'charlotte-marquet', ad: 'chambre-au-jardin-des-tilleuls' };
const MINDING = { to: 'awa-diallo', ad: 'garde-a-mon-domicile-le-mercredi' };

// prettier-ignore
const rows: Row[] = [
  { from: 'member', stay: 'reviewedByTenant', days: 1, rating: 5, status: 'waiting_for_back_review', ticked: ['Bien équipé', 'Belle vue', 'De bon conseil'], text: 'Une semaine parfaite : le chalet est chaleureux et l’on chausse les skis devant la porte.' },
  { from: 'member', stay: 'reviewedByBoth', days: 2, rating: 5, ticked: ['Idéal en famille', 'Quartier calme', 'Accueil chaleureux'], text: 'La maison est encore plus belle que sur les photos. Nous reviendrons !' },
  { from: 'elise-fournier', ad: HOUSE, days: 12, rating: 5, ticked: ['Propreté impeccable', 'Idéal en famille', 'Commerces à pied', 'Accueil chaleureux', 'Réponses rapides'], text: 'Nous avons passé quinze jours dans cette maison avec nos deux enfants, et personne ne voulait repartir. Le jardin est bien clos, la cuisine a tout ce qu’il faut pour de grandes tablées, et l’on va à la plage pieds nus. Antoine nous attendait avec un gâteau basque et la liste de ses adresses préférées : le marché du samedi vaut à lui seul le voyage.' },
  { from: 'english', days: 15, rating: 4, status: 'waiting_for_moderation', text: 'Antoine m’a très gentiment aidée à trouver une location pour mes parents.' },
  { from: 'marc-dubois', ad: HOUSE, days: 26, rating: 3, ticked: ['Bien équipé', 'Commerces à pied', 'Réponses rapides'], text: 'Belle maison, mais le chauffe-eau nous a lâchés le deuxième soir.', reply: 'Merci Marc, et encore toutes mes excuses pour cette douche froide. Le chauffe-eau a été remplacé dès la semaine suivante par un modèle plus grand, qui suffit désormais à huit personnes au retour de la plage. J’espère avoir le plaisir de vous accueillir de nouveau, dans de meilleures conditions cette fois.' },
  { from: 'simon-marteau', ad: 'taille-haie-a-preter', days: 41, text: 'Prêté pour le week-end, avec la rallonge et les conseils. Merci !' },
  { from: 'martial-lemoine', days: 58, rating: 1, status: 'deleted', text: 'Je vends des horloges anciennes, écrivez-moi pour le catalogue.' },
  { from: 'yasmine-benali', ad: HOUSE, days: 75, rating: 4, ticked: ['Propreté impeccable', 'Idéal en famille', 'Quartier calme', 'De bon conseil'], text: 'Un séjour reposant, dans une rue très calme. Prévoir un peu de temps pour se garer en août.' },
  { from: 'thomas-martin', ad: CHALET, days: 130, rating: 5, ticked: ['Literie confortable', 'Belle vue', 'Accueil chaleureux'], text: 'Le feu de cheminée après le ski, et le massif au réveil : que demander de plus ?', reply: 'Merci Thomas ! Le chalet vous attend l’hiver prochain.' },
  { from: 'awa-diallo', days: 210, text: 'Je connais Antoine depuis dix ans : un homme de parole, à qui je confierais mes clés sans hésiter.' },
  { from: 'pierre-martel', ad: HOUSE, days: 400, rating: 5, text: '' },
  { from: 'claire-marchand', ad: CHALET, days: 620, rating: 4, ticked: ['Bien équipé', 'Facile d’accès', 'Réponses rapides'], text: 'Très pratique avec trois enfants : le local à skis et l’école de ski sont à deux pas.' },

  { from: 'host', to: 'member', stay: 'reviewedByBoth', days: 1, rating: 5, ticked: ['Logement respecté', 'Échanges agréables'], text: 'Camille a rendu la maison impeccable. Je l’accueillerai de nouveau avec grand plaisir.' },
  { from: 'linh-nguyen', to: 'member', days: 95, rating: 5, text: 'Ponctuelle, souriante et arrangeante : un échange comme on les aime.' },

  { ...ROOM, from: 'thomas-martin', days: 9, rating: 5, ticked: ['Quartier calme', 'Literie confortable'], text: 'On dort fenêtre ouverte, à dix minutes du château.' },
  { ...ROOM, from: 'yasmine-benali', days: 48, rating: 5, ticked: ['Quartier calme', 'Propreté impeccable'], text: 'Le petit déjeuner sous les tilleuls vaut le détour.', reply: 'Merci Yasmine, les confitures vous attendent !' },
  { ...ROOM, from: 'pierre-martel', days: 140, rating: 4, ticked: ['Facile d’accès', 'Literie confortable'], text: 'Chambre claire et soignée, gare toute proche.' },
  { ...ROOM, from: 'claire-marchand', days: 300, rating: 5, ticked: ['Belle vue'], text: 'Deux nuits délicieuses, nous reviendrons.' },

  { ...MINDING, from: 'elise-fournier', days: 20, rating: 5, text: 'Les enfants réclament leur mercredi chez Awa toute la semaine.' },
  { ...MINDING, from: 'marc-dubois', days: 85, rating: 5, text: 'Douce, ponctuelle et pleine d’idées.' },
  { ...MINDING, from: 'linh-nguyen', days: 190, rating: 4, text: 'Très bien : il faut seulement réserver tôt.' },
];

/**
 * Goes through the questions, not the ticked words, so answers follow the catalogue's order and a
 * question with nothing ticked keeps an empty list. For a tenant, ['Belle vue'] gives three
 * entries, and only the one about the location holds an answer. A word that isn't offered to that
 * role is dropped without an error, so the spelling must match exactly.
 */
const answersOf = (ticked: string[], role: Role) =>
  questionsFor(role).map(({ id, category, definedAnswers }) => ({
    questionId: id,
    questionCategory: category,
    questionAnswers: definedAnswers
      .filter(({ text }) => ticked.includes(text))
      .map(({ text }) => ({ text, isDefined: true })),
  }));

/**
 * `fields` keeps what isn't destructured: `rating`, `text` and perhaps `status`. It is spread last
 * in the result, so that a row's own status replaces 'accepted'.
 */
function seedReview({ from, to = 'host', days, ad, stay: stayName, ticked, reply, ...fields }: Row): Review {
  // The key leaves out the ad and the date: the row from 'english' gives `review english host
  // undefined`. A second review between the same two people therefore needs a `stay` of its own,
  // or both rows share one key.
  const id = uuidOf(`review ${from} ${to} ${stayName}`);
  // Undefined for a row without a stay, but also when the booking isn't found or isn't accepted.
  // The ad and the booking id then fall back without a warning.
  const stay = stayName && findStay(stayUuid(stayName));
  // Any author but the host counts as the tenant. The role matters only for rows with `ticked`.
  const role = from === 'host' ? 'owner' : 'tenant';
  // `ticked` decides whether this is the review of a stay: without it, `booking` and `answers` are
  // both undefined. With it but without a seeded stay, as in the row from 'marc-dubois' about
  // `HOUSE`, the booking id is derived from the review's id, and `findStay` isn't expected to know
  // it.
  return {
    id,
    authorUuid: memberUuid(from),
    recipientUuid: memberUuid(to),
    status: 'accepted',
    createdAt: daysAgo(days),
    reply: reply ? { text: reply, createdAt: daysAgo(days - 1) } : undefined,
    adUuid: stay?.adUuid ?? findAd(ad)?.uuid,
    booking: ticked && { uuid: stay?.uuid ?? uuidOf(`stay of ${id}`), role },
    answers: ticked && answersOf(ticked, role),
    ...fields,
  };
}

// The rows are built in a callback, not at import, so members, ads and bookings are looked up only
// when `addRows` calls it.
addRows(reviews, () => rows.map(seedReview));
