import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLanguage } from '@/i18n/useLanguage';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useScrollEffects } from '@/ui/hooks/useScrollEffects';
import { TargetViewPortal } from '@/ui/overlay/TargetViewPortal';
import { useOpenedOnReviews } from '../ad/useOpenedOnReviews';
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
  const scrolling = useScrollEffects<'ownerSection' | 'reviewsSection' | 'advertisingSection'>();
  const { registerLayout, scrollToElement, scrollViewRef, scrollHandler, scrollY } = scrolling;
  const shouldScrollToReviews = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'shouldScrollToReviews');
  const { showReviews, onReviewsLayout, readerProps } = useOpenedOnReviews(scrolling, shouldScrollToReviews);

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
