import { useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { BookingConditionsCard } from '@/domain/classified-sections/components/ClassifiedCalendarSection';
import { ClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { RemovalButton } from '@/domain/classified-sections/components/ClassifiedDeleteSection';
import { useLeaveAd } from '@/domain/classified-sections/components/useLeaveAd';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconEdit } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { BackButton } from '@/ui/header/BackButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import type { Known } from '@/ui/hooks/useKnown';
import { useScrollEffects } from '@/ui/hooks/useScrollEffects';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { TargetViewPortal } from '@/ui/overlay/TargetViewPortal';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { PendingMemberWall } from '../ad/blockingSheets';
import { ActionsContainer, ClassifiedHeaderBase, HeaderAction } from '../ad/ClassifiedHeaderBase';
import { ClassifiedTitle } from '../ad/ClassifiedTitle';
import { RentalPhotos } from '../ad/RentalPhotos';
import { useOpenedOnReviews } from '../ad/useOpenedOnReviews';
import { Container, ContentContainer, Separator } from '../sectionLayout';
import { AddressSection, ClassifiedAttributesSection, ClassifiedDescriptionSection } from './descriptionSections';
import { editAdAction, HostClassifiedFooter } from './HostClassifiedFooter';
import { ReviewsSection } from './ReviewsSection';
import { ClassifiedStatisticsSection, DisplayDateSection, WarningCard } from './statusSections';
import { headerT } from './texts';
import { useOwnRental } from './useOwnRental';

/** A holiday rental as its host sees it. */
export default function OwnerClassifiedDetailScreen() {
  const uuid = useNavigationParam('RLX_OWNER_CLASSIFIED_DETAIL', 'uuid') ?? '';
  const slug = useNavigationParam('RLX_OWNER_CLASSIFIED_DETAIL', 'slug') ?? '';
  const { ad, status, retry } = useOwnRental({ uuid, slug });
  const leave = useLeaveAd();
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  // An edition builds the page anew, and must not lead the host to the reviews again.
  const { params } = useRoute();
  const [coveredParams, setCoveredParams] = useState<object>();
  const isInFront = useIsInFront();
  useUpdate(() => {
    if (!isInFront) setCoveredParams(params);
  }, [isInFront]);
  const shouldScrollToReviews =
    useNavigationParam('RLX_OWNER_CLASSIFIED_DETAIL', 'shouldScrollToReviews') && params !== coveredParams;

  // Another rental may reach the open screen, and must find nothing of this one.
  if (ad) {
    const knownAd: Known = { status: !status || status === 'IDLE' ? 'PENDING' : status, retry };
    return <HostPage key={slug} {...{ ad, slug, knownAd, shouldScrollToReviews }} />;
  }
  return (
    <Screen header="bar" scrolls={false} left={<BackButton onBackAction={leave} />}>
      <Loaded value={ad} status={status} missing={<LoadFailure onRetry={retry} />}>
        {() => null}
      </Loaded>
    </Screen>
  );
}

interface HostPageProps {
  ad: NewClassified;
  slug: string;
  knownAd: Known;
  shouldScrollToReviews?: boolean;
}

function HostPage({ ad, slug, knownAd, shouldScrollToReviews }: HostPageProps) {
  const dispatch = useDispatch();
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const isFetching = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.isFetching(state, slug));
  const scrolling = useScrollEffects<'reviewsSection'>();
  const { scrollViewRef, scrollHandler, scrollY } = scrolling;
  const { onReviewsLayout, readerProps } = useOpenedOnReviews(scrolling, shouldScrollToReviews);
  const context = useMemo(() => ({ newClassified: ad }), [ad]);
  const images = ad.photos?.slice(0, ad.nbPhotosToDisplay ?? undefined) ?? [];

  return (
    <ClassifiedContext value={context}>
      <View style={styles.screen}>
        {isPendingMember && <PendingMemberWall />}
        <View style={styles.page}>
          <ClassifiedHeaderBase
            animatedValue={scrollY}
            isAlwaysVisible={!images.length && !ad.imageUrl}
            rightHeader={(color) => (
              <ActionsContainer>
                <HeaderAction
                  aria-label={headerT('edit')}
                  label={TOUCH.EDIT_CLASSIFIED}
                  onPress={() => dispatch(editAdAction(ad))}
                >
                  <IconEdit size={20} color={color} />
                </HeaderAction>
              </ActionsContainer>
            )}
          />
          <Container {...readerProps} ref={scrollViewRef} testID="host-page" bounces={false} onScroll={scrollHandler}>
            <RentalPhotos images={images} cover={ad.imageUrl} />
            <ContentContainer>
              <WarningCard ad={ad} />
              <ClassifiedTitle title={ad.title} />
              {!!ad.displayDate && <DisplayDateSection date={ad.displayDate} />}
              <Separator />
              <ClassifiedStatisticsSection ad={ad} />
              <ClassifiedAttributesSection ad={ad} />
              <ClassifiedDescriptionSection ad={ad} />
              <AddressSection ad={ad} />
              <BookingConditionsCard contentKey="landlordDescription" />
              {!!ad.isSecureBookingActivated && <Separator />}
              <View testID="host-reviews" onLayout={onReviewsLayout}>
                <ReviewsSection ad={ad} />
              </View>
              <RemovalButton ad={ad} />
            </ContentContainer>
          </Container>
          <TargetViewPortal />
        </View>
        <HostClassifiedFooter ad={ad} isOpen={!isFetching} knownAd={knownAd} />
      </View>
    </ClassifiedContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  page: { flex: 1 },
});
