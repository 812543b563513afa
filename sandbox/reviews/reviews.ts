import { problem } from '@sandbox/kit/problem';
import { seeded } from '@sandbox/kit/seeded';
import type { Member } from '@sandbox/members/Member';
import type { Role } from './questions';

export interface Answer {
  questionId: string;
  questionCategory: string;
  questionAnswers: { text: string; isDefined: boolean }[];
}

/** The review of a member, an ad or a stay. */
export interface Review {
  id: string;
  authorUuid: string;
  recipientUuid: string;
  status: 'accepted' | 'waiting_for_moderation' | 'waiting_for_back_review' | 'deleted';
  rating?: number;
  text: string;
  createdAt: string;
  reply?: { text: string; createdAt: string };
  adUuid?: string;
  /** For a stay: which one, and the author's side of it. */
  booking?: { uuid: string; role: Role };
  answers?: Answer[];
}

export const reviews = seeded<Review[]>(() => []);

export const isVisibleTo = ({ status, authorUuid, recipientUuid }: Review, { uuid }: Member) =>
  status === 'accepted' || uuid === authorUuid || uuid === recipientUuid;

/** The membership service puts the sentence for the member in the `title`. */
export const refusal = (status: 403 | 404 | 409 | 422, title: string, detail = '') =>
  problem(status, detail, { fields: { title } });

/** The review that a request is about. A hidden one doesn't exist for a third party. */
export function askedReview(id: string, viewer: Member) {
  const review = reviews.find((one) => one.id === id);
  if (!review || !isVisibleTo(review, viewer)) throw refusal(404, 'Cet avis n’existe plus.');
  return review;
}

/** The stars that a host gives a guest are for the moderators alone. */
export const publicRatingOf = ({ rating, booking }: Review) => (booking?.role === 'owner' ? undefined : rating);

/** The count and the mean of the public reviews that a member has received: all, or those of one ad. */
export function reviewFiguresOf(recipientUuid: string, adUuid?: string) {
  const received = reviews.filter(
    (one) => one.status === 'accepted' && one.recipientUuid === recipientUuid && (!adUuid || one.adUuid === adUuid),
  );
  const ratings = received.flatMap((review) => publicRatingOf(review) ?? []);
  const sum = ratings.reduce((total, rating) => total + rating, 0);
  return {
    totalCount: received.length,
    averageRating100: ratings.length ? Math.round((100 * sum) / ratings.length) : undefined,
  };
}
