import { useMemo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ScrollView } from 'react-native';
import Animated, { FadeInDown, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { logger } from '@/core/logger';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedRentalSubscriptionSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import {
  ClassifiedDetailContext,
  type ClassifiedSheet,
} from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { captureView } from '@/platform/sharing/captureView';
import { COLORS, METRICS } from '@/theme/tokens';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { useScreenShotDetector } from '@/ui/hooks/useScreenShotDetector';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { useOpenedOnSection } from '@/ui/layout/useOpenedOnSection';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { t as screenT } from '@/ui/screen/texts';
import { useSheets } from '@/ui/sheet/useSheets';
import { AdSections } from '../sections/AdSections';
import { ModalManager } from '../sheets/ModalManager';
import { AdPictures } from './AdPictures';
import { ClassifiedFooter, hasFooter } from './ClassifiedFooter';
import { ClassifiedHeader } from './ClassifiedHeader';
import { useFavorite } from './useFavorite';
import type { RecordStatuses } from './useMainActionKnown';
import { useRunUnlessBlocked } from './useRunUnlessBlocked';
import { useWriteToAuthor } from './useWriteToAuthor';

const { REJECTED, RESOLVED } = StatusType;
const COUNTDOWN_STEP_MS = 60_000;
/** Drawn during the screen's slide, so many sections would make it stutter. */
const SLIDE_MS = 300;

/** The ad of `ClassifiedContext`: header, pictures, sections, footer and sheets. */
export function AdPage(statuses: RecordStatuses) {
  const { status, newStatus, onRetry } = statuses;
  const { classified, newClassified } = useClassifiedContext();
  const rentalSubscription = useTypedSelector((state) =>
    ClassifiedRentalSubscriptionSelectors.rentalSubscription(state, classified?.slug),
  );
  const timer = useCountdown(classified?.tenantPack?.endDate ?? 0, COUNTDOWN_STEP_MS);
  const sheets = useSheets<ClassifiedSheet>();
  const { open } = sheets;
  const runUnlessBlocked = useRunUnlessBlocked(open);
  const writeToAuthor = useWriteToAuthor(runUnlessBlocked);
  const [isStarred, toggleFavorite] = useFavorite();

  const pageArea = useRef<View>(null);
  const [shareUri, setShareUri] = useState<string>();
  function offerScreenshot() {
    if (pageArea.current) captureView(pageArea.current).then(setShareUri, (error) => logger.warn('No capture', error));
    runUnlessBlocked(open, 'share');
  }
  // From a link, this is drawn well after the screen got the focus.
  useScreenShotDetector(offerScreenshot, { didMount: useIsInFront() });

  const scrollView = useRef<ScrollView>(null);
  const shouldScrollToReviews = useNavigationParam('CLASSIFIED_DETAIL', 'shouldScrollToReviews');
  const { isFollowing, readerProps } = useOpenedOnSection(scrollView, shouldScrollToReviews);
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  const isAnimated = !!useFeatureFlag(NewFeaturesEnum.CLASSIFIED_DETAILS_ANIMATION)?.isUsed;
  const [hasSlidIn, setHasSlidIn] = useState(false);
  useTimeout(() => setHasSlidIn(true), SLIDE_MS);
  // Once there, they stay through a reload: the member would lose their place.
  const [isReady, setIsReady] = useState(false);
  if (!isReady && hasSlidIn && (!isAnimated || (status === RESOLVED && newClassified))) setIsReady(true);
  const lacksRecord = newStatus === REJECTED && !newClassified;
  const hasFailed = lacksRecord || (!isReady && status === REJECTED);

  const detail = useMemo(
    () => ({
      isStarred,
      modalManager: { open },
      onHandleTenantPackAction: runUnlessBlocked,
      rentalSubscription,
      shareUri,
    }),
    [isStarred, open, runUnlessBlocked, rentalSubscription, shareUri],
  );

  return (
    <ClassifiedDetailContext value={detail}>
      <ScreenFrame
        statusBar={null}
        footer={
          !lacksRecord &&
          hasFooter(newClassified) && <ClassifiedFooter {...statuses} onNavigateToMessage={writeToAuthor} />
        }
        over={<ModalManager sheets={sheets} timer={timer} onNavigateToMessage={writeToAuthor} />}
      >
        <View ref={pageArea} collapsable={false} style={styles.area}>
          <ClassifiedHeader animatedValue={offset} />
          <Animated.ScrollView
            {...readerProps}
            ref={scrollView}
            testID="ad-page"
            bounces={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            contentContainerStyle={styles.content}
          >
            <AdPictures />
            {hasSlidIn && hasFailed ? (
              <LoadFailure onRetry={onRetry} />
            ) : isReady ? (
              <Animated.View entering={isAnimated ? FadeInDown : undefined}>
                <AdSections
                  timer={timer}
                  scrollViewRef={scrollView}
                  isFollowingReviews={isFollowing}
                  onAddClassifiedToFavorite={toggleFavorite}
                />
              </Animated.View>
            ) : (
              <ActivityIndicator color={COLORS.BRAND} accessibilityLabel={screenT('loading')} style={styles.spinner} />
            )}
          </Animated.ScrollView>
        </View>
      </ScreenFrame>
    </ClassifiedDetailContext>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { flexGrow: 1, paddingBottom: METRICS.SPACING_40 },
  spinner: { marginTop: METRICS.SPACING_64 },
});
