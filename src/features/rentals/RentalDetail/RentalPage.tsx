import { memo } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useLanguage } from '@/i18n/useLanguage';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useScrollEffects } from '@/ui/hooks/useScrollEffects';
import { useOpenedOnSection } from '@/ui/layout/useOpenedOnSection';
import { useWhenLayoutSettles } from '@/ui/layout/useWhenLayoutSettles';
import { TargetViewPortal } from '@/ui/overlay/TargetViewPortal';
import { Container, ContentContainer } from '../sectionLayout';
import { CarouselSection } from './sections/CarouselSection';
import { ClassifiedAddressSection } from './sections/ClassifiedAddressSection';
import { ClassifiedAdvertisingSection } from './sections/ClassifiedAdvertisingSection';
import { ClassifiedDescriptionSection } from './sections/ClassifiedDescriptionSection';
import { ClassifiedOthersSection } from './sections/ClassifiedOthersSection';
import { ClassifiedReviewsSection } from './sections/ClassifiedReviewsSection';
import { ClassifiedTitleSection } from './sections/ClassifiedTitleSection';
import { ContactOwnerSection } from './sections/ContactOwnerSection';
import { Equipments } from './sections/Equipments';
import { Faq } from './sections/Faq';
import { Services } from './sections/Services';
import { TagsSection } from './sections/TagsSection';
import { TenantHeader } from './TenantHeader';

const TRACK_PARTNER_SEEN = { callback: () => trackQvlEvent('vacation booking - partner banner viewed'), once: true };

/** The header and all that scrolls under it. Choosing dates redraws none of it. */
export const RentalPage = memo(function RentalPage() {
  useLanguage();
  const { registerLayout, scrollToElement, scrollViewRef, scrollHandler, scrollY } = useScrollEffects<
    'ownerSection' | 'reviewsSection' | 'advertisingSection'
  >();
  const shouldScrollToReviews = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'shouldScrollToReviews');
  const { isFollowing, readerProps } = useOpenedOnSection(scrollViewRef, shouldScrollToReviews);

  const showReviews = () => scrollToElement('reviewsSection');
  const showReviewsWhenSettled = useWhenLayoutSettles(showReviews, isFollowing);
  function onReviewsLayout(event: LayoutChangeEvent) {
    registerLayout('reviewsSection')(event);
    showReviewsWhenSettled();
  }

  return (
    <View style={styles.page}>
      <TenantHeader animatedValue={scrollY} />
      <Container {...readerProps} ref={scrollViewRef} testID="rental-page" bounces={false} onScroll={scrollHandler}>
        <CarouselSection />
        <ContentContainer>
          <TagsSection />
          <ClassifiedTitleSection onOwnerPress={() => scrollToElement('ownerSection')} onReviewsPress={showReviews} />
          <Equipments />
          <ClassifiedDescriptionSection />
          <ClassifiedAddressSection />
          <ContactOwnerSection onLayout={registerLayout('ownerSection')} />
          <ClassifiedReviewsSection testID="rental-reviews" onLayout={onReviewsLayout} />
          <Services />
          <ClassifiedAdvertisingSection
            onLayout={registerLayout('advertisingSection', { visibleEffect: TRACK_PARTNER_SEEN })}
          />
          <Faq />
          <ClassifiedOthersSection />
        </ContentContainer>
      </Container>
      <TargetViewPortal />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
