import { isOwnPicture } from '@/domain/members/model/isOwnPicture';
import type {
  QuestionGroup,
  Review,
  ReviewAuthor,
  ReviewQuestion,
  ReviewQuestionResponse,
  ReviewQuestions,
  ReviewResponse,
} from './Review';

/** In this order: a category that names both is about the member. */
const GROUPS: QuestionGroup[] = ['member', 'house'];
const groupOf = (category?: string) => GROUPS.find((group) => category?.includes(group));

// One review that has lost its author must not cost the reader the whole list.
const NOBODY = { id: '', firstName: '', lastName: '', fullName: '' };

function normalizeAuthor({ id, pictureUrl, ...fields }: NonNullable<ReviewResponse['memberFrom']>): ReviewAuthor {
  return { uuid: id, picture: pictureUrl, hasPicture: isOwnPicture(pictureUrl), ...fields };
}

function groupAnswers(answers: NonNullable<ReviewResponse['answers']>) {
  const groups: Review['answers'] = {};
  for (const { questionCategory, questionId, questionAnswers } of answers) {
    const group = groupOf(questionCategory);
    if (group) groups[group] = { ...groups[group], [questionId]: questionAnswers };
  }
  return groups;
}

export const normalizeReview = ({ memberFrom, answers, ...fields }: ReviewResponse): Review => ({
  ...fields,
  memberFrom: normalizeAuthor(memberFrom ?? NOBODY),
  ...(answers && { answers: groupAnswers(answers) }),
});

export const normalizeReviews = (reviews: ReviewResponse[]) => reviews.map(normalizeReview);

const normalizeQuestion = ({ id, defined_answers }: ReviewQuestionResponse): ReviewQuestion => ({
  id,
  // An answer without words could be neither read nor chosen.
  definedAnswers: defined_answers?.filter(({ text }) => text) ?? [],
});

export function normalizeQuestions(questions: ReviewQuestionResponse[]) {
  const groups: ReviewQuestions = {};
  for (const question of questions) {
    const group = groupOf(question.category);
    if (group) (groups[group] ??= []).push(normalizeQuestion(question));
  }
  return groups;
}
