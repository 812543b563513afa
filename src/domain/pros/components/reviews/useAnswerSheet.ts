import { useCallback, useState } from 'react';
import type { ReviewToAnswer } from './ReviewItem';

/** For a screen of reviews: `answerAction` goes to its list, `answerSheet` is spread on its `ProProfileAnswerModal`. */
export function useAnswerSheet(proProfileId: string) {
  const [review, setReview] = useState<ReviewToAnswer>({ reviewId: '', userName: '' });
  const [isVisible, setIsVisible] = useState(false);

  const answerAction = useCallback((chosen: ReviewToAnswer) => {
    setReview(chosen);
    setIsVisible(true);
  }, []);

  return { answerAction, answerSheet: { ...review, proProfileId, isVisible, onClose: () => setIsVisible(false) } };
}
