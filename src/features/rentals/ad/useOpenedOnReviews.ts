import type { LayoutChangeEvent } from 'react-native';
import type { useScrollEffects } from '@/ui/hooks/useScrollEffects';
import { useOpenedOnSection } from '@/ui/layout/useOpenedOnSection';
import { useWhenLayoutSettles } from '@/ui/layout/useWhenLayoutSettles';

type Scrolling = Pick<
  ReturnType<typeof useScrollEffects<'reviewsSection'>>,
  'registerLayout' | 'scrollToElement' | 'scrollViewRef'
>;

/** For a rental's page that may be opened to show its reviews. `readerProps` belong on its scroll view. */
export function useOpenedOnReviews(scrolling: Scrolling, isRequested: boolean | undefined) {
  const { isFollowing, readerProps } = useOpenedOnSection(scrolling.scrollViewRef, isRequested);
  const showReviews = () => scrolling.scrollToElement('reviewsSection');
  const showReviewsWhenSettled = useWhenLayoutSettles(showReviews, isFollowing);

  function onReviewsLayout(event: LayoutChangeEvent) {
    scrolling.registerLayout('reviewsSection')(event);
    showReviewsWhenSettled();
  }
  return { showReviews, onReviewsLayout, readerProps };
}
