import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { getTenantRelationLabel } from '@/domain/tenancy/model/tenantLabels';
import { TenantFileStep, tenantsOf, type TenantProfile } from '@/domain/tenancy/model/TenantProfile';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToTenantPackCreationScreen } from '@/navigation/destinations/longTermRentals';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { Separator } from '@/ui/layout/Separator';
import { ListLoader } from '@/ui/list/ListLoader';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { PersonRevenues } from './PersonRevenues';
import { Recommendations } from './Recommendations';
import { TenantCards } from './TenantCards';
import { TenantPackBanner } from './TenantPackBanner';
import { t } from './texts';

interface Props {
  memberId: string;
  file?: TenantProfile;
  isLoading: boolean;
  isMyProfile: boolean;
  /** Opens the sheet that asks for recommendations. */
  onRequest(): void;
}

export function FileSections({ memberId, file, isLoading, isMyProfile, onRequest }: Props) {
  const hasFinances = !!useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1)?.isUsed;
  const lacksPack = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant === false);
  const editableStep = (step: TenantFileStep) => (isMyProfile && hasFinances ? step : undefined);
  const relation = getTenantRelationLabel(file?.tenantRelationship);
  const finances = [
    { title: t('tenantRevenues.title'), step: TenantFileStep.FINANCIAL_SITUATION, persons: tenantsOf(file) },
    { title: t('guarantors.title'), step: TenantFileStep.FINANCIAL_GUARANTEE, persons: file?.guarantors ?? [] },
  ].filter(({ persons }) => hasFinances && (isMyProfile || persons.length));

  return (
    <>
      <TitleRow title={t('tenants.title')} step={editableStep(TenantFileStep.TENANT_LIST)}>
        {!!relation && <Tag isSmall tagTheme={{ ...TAG_THEMES.OPTIONAL, text: relation }} />}
      </TitleRow>
      <TenantCards file={file} />
      {isMyProfile && lacksPack && (
        <>
          <TenantPackBanner />
          <Separator style={styles.rule} />
        </>
      )}
      <LoadingArea isLoading={isLoading}>
        <Recommendations {...{ memberId, isMyProfile, onRequest }} recommendations={file?.recommendations} />
      </LoadingArea>
      {finances.map(({ title, step, persons }) => (
        <View key={step}>
          <Separator style={styles.rule} />
          <TitleRow title={title} step={editableStep(step)} />
          <LoadingArea isLoading={isLoading}>
            <PersonRevenues persons={persons} />
          </LoadingArea>
        </View>
      ))}
    </>
  );
}

/** With a step, it has the button that edits it. */
function TitleRow({ title, step, children }: { title: string; step?: TenantFileStep; children?: ReactNode }) {
  const dispatch = useDispatch();
  return (
    <View style={styles.titleRow}>
      <View style={styles.titleAndTag}>
        <Text role="heading" size={22} fontWeight={700} style={styles.title}>
          {title}
        </Text>
        {children && <View>{children}</View>}
      </View>
      {step && (
        <Button
          type="secondary"
          size="small"
          text={t('edit')}
          aria-label={`${t('edit')}, ${title}`}
          onPress={() => dispatch(navigateToTenantPackCreationScreen(step))}
        />
      )}
    </View>
  );
}

/** The spinner keeps the height of what it replaces: back from a step, the page must still be where it was left. */
function LoadingArea({ isLoading, children }: { isLoading: boolean; children: ReactNode }) {
  const [height, setHeight] = useState(0);
  if (isLoading) {
    return (
      <View key="loading" style={{ minHeight: height }}>
        <ListLoader />
      </View>
    );
  }
  // A browser gives a covered screen no size.
  return <View onLayout={({ nativeEvent: { layout } }) => layout.width && setHeight(layout.height)}>{children}</View>;
}

const { SPACING_8, SPACING_16, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8, marginBottom: SPACING_16 },
  titleAndTag: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING_8 },
  title: { color: COLORS.BLACK },
  rule: { marginHorizontal: -SPACING_24 },
});
