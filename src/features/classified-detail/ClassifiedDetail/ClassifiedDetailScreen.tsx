import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isVacationRental } from '@/core/isVacationRental';
import { StatusType } from '@/core/StatusType';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedStatusType } from '@/domain/classified/model/statuses/ClassifiedStatusType';
import { ClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { useLeaveAd } from '@/domain/classified-sections/components/useLeaveAd';
import type { OpenedAd } from '@/navigation/destinations/classifiedDetail';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconNoClassified } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { BackButton } from '@/ui/header/BackButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { t as screenT } from '@/ui/screen/texts';
import { AdPage } from './AdPage';
import { useAdRecords } from './useAdRecords';
import { useRedirectOrTrack } from './useRedirectOrTrack';

/** Any ad but a holiday rental, for any member, its owner included. */
export default function ClassifiedDetailScreen() {
  const openedAd = useNavigationParam('CLASSIFIED_DETAIL', 'classified') ?? {};
  // Another ad may reach the open screen, and must find nothing of this one.
  return <Detail key={openedAd.slug} openedAd={openedAd} />;
}

function Detail({ openedAd }: { openedAd: OpenedAd }) {
  const { ad, status, newStatus, isGone, readAgain } = useAdRecords(openedAd);
  const { classified, newClassified, isMyClassified } = ad;
  const leave = useLeaveAd();
  useRedirectOrTrack(ad);
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  const isDrawable = !!classified?.category && !isVacationRental(classified);
  // The owner keeps what is held of the ad, and so does anyone while it is only paused.
  const isKept = isDrawable && (isMyClassified || classified.isBlockedUntilMessagesAnswered);
  const hasFailed = status === StatusType.REJECTED && !isKept;
  const isOffline = newClassified?.publicationStatus === ClassifiedPublicationStatus.UNPUBLISHED && !isKept;
  // Its owner may come back here after deleting it, and can't republish it.
  const isDeleted = classified?.statusDetails?.type === ClassifiedStatusType.DELETED;

  if ((isGone && (hasFailed || isMyClassified)) || isDeleted || (isOffline && !isMyClassified) || !openedAd.slug)
    return <NoAd onBack={leave} />;
  if (hasFailed || !isDrawable) {
    return (
      <Screen header="bar" scrolls={false} left={<BackButton onBackAction={leave} />}>
        {hasFailed ? (
          <LoadFailure onRetry={readAgain} />
        ) : (
          <ActivityIndicator
            size="large"
            color={COLORS.BRAND}
            accessibilityLabel={screenT('loading')}
            style={styles.spinner}
          />
        )}
      </Screen>
    );
  }
  return (
    <ClassifiedContext value={ad}>
      <AdPage status={status} newStatus={newStatus} onRetry={readAgain} />
    </ClassifiedContext>
  );
}

function NoAd({ onBack }: { onBack(): void }) {
  return (
    <ScreenFrame>
      <View style={styles.empty}>
        <EmptyContent
          icon={<IconNoClassified />}
          title={t('emptyContent.title')}
          description={t('emptyContent.description')}
          isButtonDisplayed
          text={t('emptyContent.button')}
          label={TOUCH.BACK}
          onPress={onBack}
          style={styles.button}
        />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  spinner: { flexGrow: 1 },
  empty: { ...PAGE_COLUMN, flex: 1, padding: METRICS.SPACING_24 },
  button: { marginTop: METRICS.SPACING_32 },
});
