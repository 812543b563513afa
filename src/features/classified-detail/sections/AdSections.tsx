import { memo, type RefObject } from 'react';
import { View, type ScrollView } from 'react-native';
import { ClassifiedAddressSection } from '@/domain/classified-sections/components/address/ClassifiedAddressSection';
import { ClassifiedAttributesSection } from '@/domain/classified-sections/components/attributes/ClassifiedAttributesSection';
import { ExtraFieldsSection } from '@/domain/classified-sections/components/attributes/ExtraFieldsSection';
import { ClassifiedCalendarSection } from '@/domain/classified-sections/components/ClassifiedCalendarSection';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { ClassifiedDeleteSection } from '@/domain/classified-sections/components/ClassifiedDeleteSection';
import { ClassifiedDescriptionSection } from '@/domain/classified-sections/components/ClassifiedDescriptionSection';
import {
  ClassifiedAgencyNotOkSection,
  ClassifiedDiscussionSection,
  ClassifiedGuestRoomAskAvailabilitySection,
} from '@/domain/classified-sections/components/notices/noticeSections';
import { ClassifiedOwnerProfileSection } from '@/domain/classified-sections/components/owner/ClassifiedOwnerProfileSection';
import { ClassifiedProProfileSummarySection } from '@/domain/classified-sections/components/owner/ClassifiedProProfileSummarySection';
import { ClassifiedStatisticsSection } from '@/domain/classified-sections/components/owner/ClassifiedStatisticsSection';
import { ClassifiedPriceTableSection } from '@/domain/classified-sections/components/price/ClassifiedPriceTableSection';
import { ClassifiedTitleSection } from '@/domain/classified-sections/components/title/ClassifiedTitleSection';
import { ClassifiedProBoosters } from '@/domain/pro-ads/components/boost/ClassifiedProBoosters';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useLanguage } from '@/i18n/useLanguage';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScrollTarget } from '@/ui/layout/ScrollTarget';
import { ClassifiedRealEstateLotSection } from '../programme/ClassifiedRealEstateLotSection';
import { ClassifiedAdvertisingSection } from './ClassifiedAdvertisingSection';
import { ClassifiedReportClassifiedSection } from './ClassifiedReportClassifiedSection';
import { ClassifiedReviewsSection } from './ClassifiedReviewsSection';
import { ClassifiedSuggestionsSection } from './ClassifiedSuggestionsSection';
import { ClassifiedTenantFeeSection } from './ClassifiedTenantFeeSection';
import { ProProfileInfoCard, WarningCard } from './noticeCards';

interface Props {
  /** The days of early access that are left. */
  timer: number;
  scrollViewRef: RefObject<ScrollView | null>;
  isFollowingReviews: boolean;
  onAddClassifiedToFavorite(): void;
}

/** Each decides for itself whether the ad gives it anything to draw. Opening a sheet redraws none. */
export const AdSections = memo(function AdSections(props: Props) {
  const { timer, scrollViewRef, isFollowingReviews, onAddClassifiedToFavorite } = props;
  useLanguage();
  const { isMyClassified } = useClassifiedContext();
  const displayMap = !!useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY)?.isUsed;
  const isBoosterSheetOpen = useNavigationParam('CLASSIFIED_DETAIL', 'isBoosterSheetOpen');

  return (
    <View testID="ad-sections" style={PAGE_COLUMN}>
      <ProProfileInfoCard />
      <WarningCard timer={timer} />
      <ClassifiedTitleSection onAddClassifiedToFavorite={onAddClassifiedToFavorite} />
      <ClassifiedStatisticsSection />
      <ClassifiedProProfileSummarySection />
      <ExtraFieldsSection />
      <ClassifiedAttributesSection />
      <ClassifiedDescriptionSection />
      <ClassifiedGuestRoomAskAvailabilitySection />
      <ClassifiedPriceTableSection />
      <ClassifiedTenantFeeSection />
      <ClassifiedCalendarSection />
      <ClassifiedAgencyNotOkSection />
      <ClassifiedRealEstateLotSection />
      <ClassifiedAddressSection displayMap={displayMap} />
      <ClassifiedOwnerProfileSection />
      <ScrollTarget testID="ad-reviews" scrollViewRef={scrollViewRef} isRequested={isFollowingReviews}>
        <ClassifiedReviewsSection />
      </ScrollTarget>
      <ClassifiedAdvertisingSection />
      <ClassifiedDeleteSection />
      <ClassifiedDiscussionSection />
      <ClassifiedSuggestionsSection />
      <ClassifiedReportClassifiedSection />
      <ClassifiedProBoosters isBoosterSheetOpen={isBoosterSheetOpen} isMyClassifed={isMyClassified} />
    </View>
  );
});
