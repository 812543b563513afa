/*
 * Handles the members' reviews of professionals, the owners' answers, and the requests by which an
 * owner asks for a review. An answer is a field of its review and is found through it, while
 * requests have a list of their own and are marked when a review by the same member of the same
 * profile arrives. Deleting a review or an answer only sets its status, and the lookups for a
 * change then pass it by.
 */
import { randomUUID } from 'node:crypto';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { paged } from '@sandbox/kit/paged';
import { listOf } from '@sandbox/kit/queryOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from '@sandbox/members/Member';
import { askedMember } from '@sandbox/members/members';
import { askedProfile, checkFields, ownProfile, PRO, refusal } from './profiles';
import { type ProAnswer, type ProReview, proReviews, type ReviewRequest, reviewRequests } from './proReviews';

const FILTERS = { profileIds: 'profileId', memberIds: 'memberId', statuses: 'status' } as const;
const MIN_COMMENT = 10;

function commentFault(comment: string) {
  if (comment.length < MIN_COMMENT) return `Écrivez au moins ${MIN_COMMENT} caractères.`;
  // False means that nothing is wrong, as `checkFields` expects. "a@b" is caught, but not an "@"
  // with a space on either side.
  return /\S@\S|https?:/.test(comment) && 'Ce texte ne peut contenir ni adresse e-mail ni lien.';
}

/**
 * Takes three fields and no others, so an id, an author or a status in the request has no effect.
 * The defaults all fail their checks, so an edit must send the three fields again.
 */
function readReview({ rating5 = 0, comment = '', dateOfExperience = '' }: Partial<ProReview>) {
  // A day's grace: the member's clock may be ahead.
  const isPast = Date.parse(dateOfExperience) <= Date.parse(daysAgo(-1));
  // A missing or unreadable date compares as false and is reported here, before `toISOString`,
  // which throws on such a date.
  checkFields('Cet avis n’a pas pu être publié.', {
    rating5: ![1, 2, 3, 4, 5].includes(rating5) && 'Donnez de 1 à 5 étoiles.',
    comment: commentFault(comment),
    dateOfExperience: !isPast && 'La prestation doit avoir eu lieu.',
  });
  return { rating5, comment, dateOfExperience: new Date(dateOfExperience).toISOString() };
}

function readAnswer({ comment = '' }: Partial<ProAnswer>) {
  checkFields('Cette réponse n’a pas pu être publiée.', { comment: commentFault(comment) });
  return { comment };
}

/** A deletion comes with whatever the form held, and takes none of it. */
const changeOf = <Sent extends { status?: string }>(sent: Sent, read: (sent: Sent) => object) =>
  sent.status === 'deleted' ? { status: 'deleted' } : read(sent);

function standingReview(isIt: (review: ProReview) => boolean) {
  const review = proReviews.find((one) => one.status !== 'deleted' && isIt(one));
  if (!review) throw refusal(404, 'Cet avis n’existe plus.');
  return review;
}

function reviewToAnswer(owner: Member, isIt: (review: ProReview) => boolean) {
  const review = standingReview(isIt);
  // Called only to refuse anyone but the profile's owner. An unknown or deleted review has already
  // given 404.
  ownProfile(review.profileId, owner);
  return review;
}

export default sandboxModule(({ api }) => {
  api.get('/v2/reviews', (c) => {
    const viewer = signedIn(c, PRO);
    // Authors also see their own reviews that are not published, deleted ones included. `filter`
    // makes a new array, so the sorting below leaves the stored order alone.
    let found = proReviews.filter(({ status, memberId }) => status === 'published' || memberId === viewer.uuid);
    for (const [name, field] of Object.entries(FILTERS)) {
      const asked = listOf(c, name);
      // The values of one filter are alternatives, while the filters add up: a review must satisfy
      // each one that is given.
      if (asked) found = found.filter((review) => asked.includes(review[field]));
    }
    // The sort is stable, so the last one decides first. Without an order the newest leads.
    for (const field of ['createdAt', 'dateOfExperience'] as const) {
      // Any order but "desc" sorts upwards. With only `order[dateOfExperience]=asc`, the oldest
      // experience leads, and those of the same date stay newest first.
      const order = c.req.query(`order[${field}]`) ?? (field === 'createdAt' && 'desc');
      if (order) found.sort((one, other) => (order === 'desc' ? -1 : 1) * one[field].localeCompare(other[field]));
    }
    return paged(c, found);
  });

  api.post('/v2/reviews', async (c) => {
    const author = signedIn(c, PRO);
    const memberId = author.uuid;
    const sent = await bodyOf<ProReview>(c);
    const { id: profileId, memberId: ownerId } = askedProfile(sent.profileId, author);
    const isOfPair = (one: ProReview | ReviewRequest) => one.profileId === profileId && one.memberId === memberId;
    if (ownerId === memberId) throw refusal(403, 'Vous ne pouvez pas donner un avis sur votre propre profil.');
    // A deleted review does not count, so its author may write another.
    if (proReviews.some((one) => isOfPair(one) && one.status !== 'deleted')) {
      throw refusal(409, 'Vous avez déjà donné votre avis sur ce professionnel.');
    }

    const written = { id: randomUUID(), profileId, memberId, createdAt: daysAgo(0) };
    // `readReview` runs before the push, so a refused review is not stored and leaves the requests
    // as they were.
    proReviews.push({ ...written, ...readReview(sent), status: 'published' });
    for (const request of reviewRequests.filter(isOfPair)) request.status = 'answered';
    return c.json(proReviews.at(-1), 201);
  });

  api.put('/v2/reviews/:id', async (c) => {
    const author = signedIn(c, PRO);
    const review = standingReview(({ id }) => id === c.req.param('id'));
    if (review.memberId !== author.uuid) throw refusal(403, 'Cet avis n’est pas le vôtre.');
    // Changes the stored review in place: its id, author and creation date stay. A deletion
    // changes the status alone and keeps the text.
    return c.json(Object.assign(review, changeOf(await bodyOf<ProReview>(c), readReview)));
  });

  api.post('/v2/review_answers', async (c) => {
    const owner = signedIn(c, PRO);
    const sent = await bodyOf<ProAnswer>(c);
    const review = reviewToAnswer(owner, ({ id }) => id === sent.reviewId);
    // A deleted answer does not block a new one, which takes its place under a new id.
    if (review.answer?.status === 'published') throw refusal(409, 'Vous avez déjà répondu à cet avis.');
    const written = { id: randomUUID(), reviewId: review.id, createdAt: daysAgo(0) };
    review.answer = { ...written, ...readAnswer(sent), status: 'published' };
    return c.json(review.answer, 201);
  });

  api.put('/v2/review_answers/:id', async (c) => {
    // A review without an answer gives undefined here, which equals no id, so it is passed over.
    const isAsked = ({ answer }: ProReview) => answer?.id === c.req.param('id') && answer.status !== 'deleted';
    const { answer } = reviewToAnswer(signedIn(c, PRO), isAsked);
    return c.json(Object.assign(answer!, changeOf(await bodyOf<ProAnswer>(c), readAnswer)));
  });

  api.get('/v2/review_requests', (c) => {
    const owner = signedIn(c, PRO);
    // Each id must be a profile of the caller's. Without `profileIds` the answer is an empty list,
    // not all the requests.
    const asked = listOf(c, 'profileIds')?.map((id) => ownProfile(id, owner).id);
    return c.json(reviewRequests.filter(({ profileId }) => asked?.includes(profileId)));
  });

  api.post('/v2/review_requests', async (c) => {
    const owner = signedIn(c, PRO);
    const { message = '', ...sent } = await bodyOf<ReviewRequest>(c);
    const profileId = ownProfile(sent.profileId, owner).id;
    const memberId = askedMember(sent.memberId, PRO).uuid;
    if (memberId === owner.uuid) throw refusal(422, 'Demandez cet avis à un autre membre.');
    // The status plays no part: once a member has been asked about a profile, an answered request
    // still prevents a second one.
    if (reviewRequests.some((one) => one.profileId === profileId && one.memberId === memberId)) {
      throw refusal(409, 'Vous avez déjà demandé un avis à ce membre.');
    }
    reviewRequests.push({ id: randomUUID(), profileId, memberId, message, status: 'pending' });
    return c.json(reviewRequests.at(-1), 201);
  });
});
