/*
 * Serves the reviews part of the membership API: listing, the questions for a stay, writing a
 * review and replying to one. `stayOf` derives the writer's role and the recipient from the
 * booking, so neither is taken from the request. The first review of a stay waits, hidden from
 * third parties, until the other side has written too; then both are accepted. Handlers run their
 * checks before they touch the shared `reviews`, so a refused request changes nothing.
 */
import { randomUUID } from 'node:crypto';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from '@sandbox/members/Member';
import { questionsFor, type Role } from './questions';
import { type Answer, askedReview, isVisibleTo, refusal, type Review, reviews } from './reviews';
import { findStay } from './stays';
import { toWireReview } from './toWireReview';

/**
 * Both bounds are inclusive: 50 and 2000 characters pass, 49 and 2001 don't. They hold for reviews
 * and replies alike.
 */
const LENGTH = { min: 50, max: 2000 };
// The client counts calendar days: the whole of the thirtieth is still in time.
const DAYS_TO_REVIEW = 31;

type SentAnswer = Omit<Answer, 'questionCategory'>;

interface SentReview {
  unicityId: string;
  category: string;
  rating: number;
  text: string;
  answers: SentAnswer[];
}

/**
 * Maps a query parameter to the field it must equal. A review without that field yields undefined,
 * which equals no query text, so it drops out.
 */
const FILTERS: Record<string, (review: Review) => string | undefined> = {
  memberToId: (review) => review.recipientUuid,
  memberFromId: (review) => review.authorUuid,
  externalId: (review) => review.adUuid,
  unicityId: (review) => review.booking?.uuid,
};

function stayOf({ uuid }: Member, bookingUuid: string | undefined) {
  const stay = findStay(bookingUuid);
  if (!stay) throw refusal(404, 'Ce séjour n’existe pas.');
  // The recipient is the other party: a tenant reviews the landlord, and the landlord reviews the
  // tenant.
  if (uuid === stay.tenantUuid) return { ...stay, role: 'tenant' as Role, recipientUuid: stay.landlordUuid };
  if (uuid === stay.landlordUuid) return { ...stay, role: 'owner' as Role, recipientUuid: stay.tenantUuid };
  throw refusal(403, 'Ce séjour n’est pas le vôtre.');
}

function checkLength(title: string, text: string) {
  if (text.length < LENGTH.min) throw refusal(422, title, `Écrivez au moins ${LENGTH.min} caractères.`);
  if (text.length > LENGTH.max) throw refusal(422, title, `Ne dépassez pas ${LENGTH.max} caractères.`);
}

/** A predefined answer comes as its id, and is kept as the words that readers see. */
function readAnswer({ questionId, questionAnswers = [] }: SentAnswer, role: Role): Answer {
  // Searches only the questions of the writer's own side, so an owner who answers a tenant's
  // question is refused.
  const question = questionsFor(role).find(({ id }) => id === questionId);
  if (!question) throw refusal(422, 'Avis refusé', 'Cette question ne vous a pas été posée.');
  return {
    questionId,
    questionCategory: question.category,
    questionAnswers: questionAnswers.map(({ text, isDefined }) => {
      const words = isDefined ? question.definedAnswers.find(({ id }) => id === text)?.text : text;
      // Catches an unknown predefined id and also an empty free text.
      if (!words) throw refusal(422, 'Avis refusé', 'Cette réponse n’est pas proposée.');
      return { text: words, isDefined };
    }),
  };
}

export default sandboxModule(({ services }) => {
  const membership = services.basePath('/membership/public');

  membership.get('/reviews', (c) => {
    const viewer = signedIn(c);
    const query = c.req.query();
    // Parameters that `FILTERS` doesn't know are ignored, and those it knows must all match. With
    // none, the viewer gets every review visible to them.
    const filters = Object.entries(FILTERS).filter(([name]) => name in query);
    const found = reviews.filter(
      (review) => isVisibleTo(review, viewer) && filters.every(([name, read]) => read(review) === query[name]),
    );
    return c.json(found.sort((one, other) => other.createdAt.localeCompare(one.createdAt)).map(toWireReview));
  });

  membership.get('/questions', (c) => {
    const member = signedIn(c);
    if (c.req.query('category') !== 'booking') return c.json([]);
    const asked = questionsFor(stayOf(member, c.req.query('unicityId')).role);
    return c.json(asked.map(({ id, category, definedAnswers }) => ({ id, category, defined_answers: definedAnswers })));
  });

  membership.post('/reviews', async (c) => {
    const author = signedIn(c);
    // The defaults lead to a refusal, not a crash: 0 fails the rating check and '' the length
    // check.
    const { unicityId, category, rating = 0, text = '', answers } = await bodyOf<SentReview>(c);
    if (category !== 'booking') throw refusal(422, 'Cet avis se rédige sur le site.');
    const { uuid, role, recipientUuid, adUuid, endedAt } = stayOf(author, unicityId);
    // With a limit 31 days back, a departure 30 days ago passes and one 40 days ago is refused.
    if (endedAt < daysAgo(DAYS_TO_REVIEW)) throw refusal(422, 'Le délai pour donner votre avis est dépassé.');
    const written = reviews.filter(({ booking }) => booking?.uuid === uuid);
    if (written.some(({ booking }) => booking?.role === role)) {
      throw refusal(409, 'Vous avez déjà donné votre avis sur ce séjour.');
    }
    if (![1, 2, 3, 4, 5].includes(rating)) throw refusal(422, 'Avis refusé', 'Donnez de 1 à 5 étoiles.');
    checkLength('Avis refusé', text);

    // The role check above has ruled out a review from this side, so what is left is the other
    // side's, or undefined if nobody has written yet.
    const [otherSide] = written;
    const review: Review = {
      id: randomUUID(),
      authorUuid: author.uuid,
      recipientUuid,
      status: otherSide ? 'accepted' : 'waiting_for_back_review',
      rating,
      text,
      createdAt: daysAgo(0),
      adUuid,
      booking: { uuid, role },
      answers: answers?.map((answer) => readAnswer(answer, role)),
    };
    // Must come after the review is built, because `readAnswer` can throw: done earlier, a refused
    // review would still publish the other side's. A review in another status, such as 'deleted',
    // keeps it.
    if (otherSide?.status === 'waiting_for_back_review') otherSide.status = 'accepted';
    reviews.push(review);
    return c.json(toWireReview(review), 201);
  });

  membership.post('/reviews/:id/reply', async (c) => {
    const member = signedIn(c);
    const { text = '' } = await bodyOf<{ text: string }>(c);
    // Comes before the recipient check, so a third party gets a 404 for a hidden review, while its
    // author gets a 403.
    const review = askedReview(c.req.param('id'), member);
    if (review.recipientUuid !== member.uuid) throw refusal(403, 'Seul le destinataire d’un avis peut y répondre.');
    // The recipient gets past `askedReview` even while a review is hidden, hence this separate
    // check.
    if (review.status !== 'accepted') throw refusal(409, 'Cet avis n’est pas publié.');
    if (review.reply) throw refusal(409, 'Vous avez déjà répondu à cet avis.');
    checkLength('Réponse refusée', text);

    review.reply = { text, createdAt: daysAgo(0) };
    return c.json(toWireReview(review));
  });
});
