import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { useOwnTenantFile } from '@/domain/tenancy/components/useOwnTenantFile';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import {
  navigateToTenantFileScreen,
  navigateToTenantPackCreationScreen,
} from '@/navigation/destinations/longTermRentals';
import { navigateToSearchClassifiedListAction } from '@/navigation/destinations/search';
import { IconCheck } from '@/theme/icons/icons';
import { HighFiveDrawing, IconMibbleSepa } from '@/theme/illustrations/illustrations';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { successT as t } from './texts';

const MAX_READS = 9;
const READ_INTERVAL_MS = 1000;

export default function BuyTenantPackSuccessScreen() {
  return useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1)?.isUsed ? <WaitForFile /> : <Congratulations />;
}

function useSearchRentals() {
  const dispatch = useDispatch();
  return () => {
    const filters = { category: CategoryEnum.REALESTATE_RENT, type: 'offering' } as const;
    dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(filters));
    dispatch(navigateToSearchClassifiedListAction());
  };
}

/** The service makes the file once the bank has answered. */
function WaitForFile() {
  const dispatch = useDispatch();
  const searchRentals = useSearchRentals();
  const isInFront = useIsInFront();
  const { memberToId, file, isLoading } = useOwnTenantFile();
  const hasFile = !!file;
  const [nbReads, setNbReads] = useState(0);

  function readFile() {
    const isLast = nbReads + 1 >= MAX_READS;
    // A file that isn't there yet is no failure: the member is told only when the wait is given up.
    dispatch(TenantProfileSlice.actions.requestTenantProfile({ memberToId, noToast: !isLast }));
    setNbReads(nbReads + 1);
    if (isLast) searchRentals();
  }
  const isWaiting = isInFront && !hasFile && !isLoading;
  useTimeout(readFile, isWaiting && READ_INTERVAL_MS, nbReads);

  useEffect(() => {
    if (isInFront && hasFile) dispatch(navigateToTenantPackCreationScreen());
  }, [dispatch, isInFront, hasFile]);

  return (
    <SuccessPage picture={<IconMibbleSepa />} title={t('title_v1')}>
      <Text size={18} style={styles.centred}>
        {t('subtitle')}
      </Text>
      <ActivityIndicator accessibilityLabel={t('title_v1')} size="large" color={COLORS.BRAND} />
    </SuccessPage>
  );
}

function Congratulations() {
  const dispatch = useDispatch();
  const searchRentals = useSearchRentals();
  const uuid = useTypedSelector(CurrentUserSelectors.userUuid);

  return (
    <SuccessPage picture={<HighFiveDrawing />} title={t('title')}>
      <Column gap={METRICS.SPACING_16} style={styles.wide}>
        {[t('bulletPoint1'), t('bulletPoint2')].map((text) => (
          <Row key={text} gap={METRICS.SPACING_12}>
            <IconCheck size={24} color={COLORS.BRAND} />
            <Text style={styles.point}>{text}</Text>
          </Row>
        ))}
      </Column>
      <Column gap={METRICS.SPACING_12} style={styles.wide}>
        <FullWidthButton
          text={t('askRecommendationButton')}
          onPress={() => uuid && dispatch(navigateToTenantFileScreen(uuid))}
        />
        <FullWidthButton type="tertiary" text={t('goToAdsButton')} onPress={searchRentals} />
      </Column>
    </SuccessPage>
  );
}

function SuccessPage({ picture, title, children }: { picture: ReactNode; title: string; children: ReactNode }) {
  return (
    <Screen header="bar" left={null} scrolls={false}>
      <ScreenScrollView contentContainerStyle={styles.page}>
        {picture}
        <Text
          role="heading"
          size={42}
          fontWeight={700}
          maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
          style={[styles.centred, styles.title]}
        >
          {title}
        </Text>
        {children}
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: METRICS.SPACING_32, paddingBottom: METRICS.SPACING_64 },
  centred: { textAlign: 'center', color: COLORS.BLACK },
  title: { lineHeight: 50 },
  wide: { alignSelf: 'stretch' },
  point: { flex: 1, lineHeight: 24, color: COLORS.BLACK },
});
