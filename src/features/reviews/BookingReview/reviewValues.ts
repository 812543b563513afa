import type { AnsweredQuestion } from '@/domain/reviews/model/Review';

/** Chosen like a predefined answer, it stands for the member's own words. */
export const OTHER = 'other';

export interface ReviewValues {
  rating: number;
  text: string;
  /** By question id; `defined` is in the order of choosing. */
  answers: Record<string, { defined?: string[]; other?: string }>;
}

export function toAnsweredQuestions(answers: ReviewValues['answers']): AnsweredQuestion[] | undefined {
  const answered = Object.entries(answers)
    .map(([questionId, { defined = [], other = '' }]) => ({
      questionId,
      questionAnswers: defined.map((value) => ({ text: value === OTHER ? other : value, isDefined: value !== OTHER })),
    }))
    .filter(({ questionAnswers }) => questionAnswers.length);
  return answered.length ? answered : undefined;
}
