import { memo } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useScrollEffects } from '@/ui/hooks/useScrollEffects';
import { useOnceStill } from '@/ui/layout/useOnceStill';
import { TargetViewPortal } from '@/ui/overlay/TargetViewPortal';
import { Container, ContentContainer } from '../sectionLayout';
import { ClassifiedAdvertisingSection } from './sections/ClassifiedAdvertisingSection';
import { ClassifiedReviewsSection } from './sections/ClassifiedReviewsSection';
import { ClassifiedTitleSection } from './sections/ClassifiedTitleSection';
import { ContactOwnerSection } from './sections/ContactOwnerSection';
import { CarouselSection, TagsSection } from './sections/firstSections';
import { ClassifiedOthersSection, Faq } from './sections/lastSections';
import { ClassifiedAddressSection, ClassifiedDescriptionSection, Equipments } from './sections/placeSections';
import { Services } from './sections/Services';
import { TenantHeader } from './TenantHeader';

const PARTNER_SEEN = { callback: () => trackQvlEvent('vacation booking - partner banner viewed'), once: true };

/** The header and all that scrolls under it. Choosing dates redraws none of it. */
export const RentalPage = memo(function RentalPage() {
  const { registerLayout, scrollToElement, scrollViewRef, scrollHandler, scrollY } = useScrollEffects<
    'ownerSection' | 'reviewsSection' | 'advertisingSection'
  >();
  const shouldScrollToReviews = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'shouldScrollToReviews');

  const showReviews = () => scrollToElement('reviewsSection');
  const showReviewsOnceStill = useOnceStill(showReviews, shouldScrollToReviews);
  function placeReviews(event: LayoutChangeEvent) {
    registerLayout('reviewsSection')(event);
    showReviewsOnceStill();
  }

  return (
    <View style={styles.page}>
      <TenantHeader animatedValue={scrollY} />
      <Container ref={scrollViewRef} testID="rental-page" bounces={false} onScroll={scrollHandler}>
        <CarouselSection />
        <ContentContainer>
          <TagsSection />
          <ClassifiedTitleSection onOwnerPress={() => scrollToElement('ownerSection')} onReviewsPress={showReviews} />
          <Equipments />
          <ClassifiedDescriptionSection />
          <ClassifiedAddressSection />
          <ContactOwnerSection onLayout={registerLayout('ownerSection')} />
          <ClassifiedReviewsSection testID="rental-reviews" onLayout={placeReviews} />
          <Services />
          <ClassifiedAdvertisingSection
            onLayout={registerLayout('advertisingSection', { visibleEffect: PARTNER_SEEN })}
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
