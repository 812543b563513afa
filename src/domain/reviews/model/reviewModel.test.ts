import { normalizePerson } from '@/core/member/normalizePerson';
import { normalizeQuestions, normalizeReview } from './normalizeReview';
import { ownerProfilePerson } from './ownerProfilePerson';
import type { Review, ReviewResponse } from './Review';
import { getAverageRating, getSortedQualities, roundToDecimalLocalized } from './reviewFigures';

const normalize = (fields: object) => normalizeReview(fields as ReviewResponse);
const ticked = (...texts: string[]) => texts.map((text) => ({ text, isDefined: true }));

test.each([
  ['https://q.test/images/defaults/man.png', false],
  ['https://q.test/images/members/man.png', true],
  ['https://q.test/images/defaults/2020/man.png', true],
  [undefined, false],
])('an author pictured by %s keeps that picture: %s', (pictureUrl, isKept) => {
  const { memberFrom } = normalize({ memberFrom: { id: 'u1', firstName: 'Léa', gender: 'female', pictureUrl } });
  expect(normalizePerson({ user: memberFrom })).toMatchObject({
    id: 'u1',
    firstName: 'Léa',
    gender: 'female',
    pictureUrl: isKept ? pictureUrl : undefined,
  });
});

test('answers are grouped by what their category names, the later of two replacing the earlier', () => {
  const answer = (questionCategory: string | undefined, questionId: string, text: string) => ({
    questionCategory,
    questionId,
    questionAnswers: ticked(text),
  });
  const answers = [
    answer('booking_house', 'q1', 'A'),
    answer('house_member', 'q2', 'B'),
    answer('booking_house', 'q1', 'C'),
    answer('booking_house', 'q3', 'D'),
    answer('price', 'q4', 'E'),
    answer(undefined, 'q5', 'F'),
  ];
  expect(normalize({ answers }).answers).toEqual({
    house: { q1: ticked('C'), q3: ticked('D') },
    member: { q2: ticked('B') },
  });
  expect([normalize({}).answers, normalize({ answers: [] }).answers]).toEqual([undefined, {}]);
});

test('questions keep their order, and a group without any is absent', () => {
  const categories = ['booking_house', 'price', undefined, 'house'];
  const questions = categories.map((category, index) => ({
    id: `q${index}`,
    category,
    // A question that is only answered in one's own words.
    defined_answers: index ? (null as never) : [],
  }));
  expect(normalizeQuestions(questions)).toStrictEqual({
    house: [
      { id: 'q0', definedAnswers: [] },
      { id: 'q3', definedAnswers: [] },
    ],
  });
});

test.each([
  [[5, 4, undefined, 0], 4.5],
  [[undefined, 0], undefined],
])('the mean of %j is %s', (ratings, mean) => {
  expect(getAverageRating(ratings.map((rating) => ({ rating }) as Review))).toBe(mean);
});

test.each([
  [
    'equals in the order of their coming',
    [{ member: { q: ticked('A', 'B') } }, { member: { q: ticked('B', 'A') } }],
    ['A', 'B'],
  ],
  ['the most frequent first', [{ member: { q: ticked('A', 'B'), r: ticked('B') } }], ['B', 'A']],
  ['no free answer', [{ member: { q: [{ text: 'A', isDefined: false }] } }], []],
  ['nothing of another group', [{ house: { q: ticked('A') } }, undefined], undefined],
])('qualities: %s', (_, allAnswers, qualities) => {
  const reviews = allAnswers.map((answers) => ({ answers }) as Review);
  expect(getSortedQualities(reviews, 'member')).toEqual(qualities);
});

test.each([
  [4.25, 'fr', '4,3'],
  [4.35, 'en-US', '4.4'],
  [5, 'en-GB', '5.0'],
])('a mean of %s reads in %s %s', (mean, language, text) => {
  expect(roundToDecimalLocalized(mean, 1, language)).toBe(text);
});

test('an owner stays the same person while another ad is shown', () => {
  const owner = { uuid: 'u1', avatarUrl: 'face.png' };
  const person = ownerProfilePerson(owner);
  expect([person.pictureUrl, ownerProfilePerson(undefined).id]).toEqual(['face.png', '']);
  expect(ownerProfilePerson(owner)).toBe(person);
});
