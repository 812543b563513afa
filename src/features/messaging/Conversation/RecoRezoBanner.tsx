/*
 * Shows one of three cards (loading, summary or invitation) and, beside it, the sheet in which
 * recommendations are requested. Nothing is rendered unless at least one of two feature flags is
 * in use. The sheet's visibility is local state with two sources: the invitation's button, and the
 * parent's prop on its way from false to true. Closing the sheet changes only the local state, so
 * the parent need not reset its prop.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { avatarPerson } from '@/domain/tenancy/components/PersonLine';
import { BottomSheetSponsorRecommendationRequest } from '@/domain/tenancy/components/SponsorRecommendationRequest';
import { bannerT as t } from '@/domain/tenancy/components/texts';
import type { Recommendation } from '@/domain/tenancy/model/TenantProfile';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AvatarsStack } from '@/ui/avatar/AvatarsStack';
import { Button } from '@/ui/button/Button';
import { Card } from '@/ui/card/Card';
import { Row } from '@/ui/layout/Row';
import { ListLoader } from '@/ui/list/ListLoader';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

interface Props {
  /** Of the member's own file. */
  recommendations?: Recommendation[];
  isLoading?: boolean;
  /** Opens the request sheet each time it turns true. */
  shouldOpenRecommendationRequest?: boolean;
  navigateToTenantFileScreen?(): void;
}

/** Invites the tenant to ask for recommendations, or sums up those that they have. It has no margins. */
export function RecoRezoBanner(props: Props) {
  const { recommendations = [], isLoading, shouldOpenRecommendationRequest: shouldOpen = false } = props;
  const hasNetwork = useFeatureFlag(NewFeaturesEnum.RECO_REZO)?.isUsed;
  const hasPack = useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK)?.isUsed;
  // A prop that is true at mount opens the sheet from the first render. If the flags are off at
  // that time, the state is kept and the sheet appears once one of them comes on.
  const [isRequestOpen, setRequestOpen] = useState(shouldOpen);
  const [lastShouldOpen, setLastShouldOpen] = useState(shouldOpen);
  // Compares with the previous value during render, so React renders again with the new state
  // before it draws the children. A prop of false, true, true, false opens the sheet once, at the
  // second value; the return to false only rearms it and does not close it. Without the remembered
  // value, a sheet closed by the user would reopen at the next render.
  if (shouldOpen !== lastShouldOpen) {
    setLastShouldOpen(shouldOpen);
    if (shouldOpen) setRequestOpen(true);
  }
  // Must stay below the hooks, which have to run in the same order whether or not the flags are
  // on.
  if (!hasNetwork && !hasPack) return null;

  // Called as a function and not used as a component: a component defined here would be a new type
  // at each render, and its card would be remounted.
  function renderCard() {
    // Loading wins over recommendations already held, so a reload replaces the summary with the
    // loader.
    if (isLoading) {
      return (
        <Card hasShadow hasBorderRadius>
          <ListLoader />
        </Card>
      );
    }
    if (recommendations.length) {
      return (
        <Card hasBorderRadius bgColor={COLORS.GREY_1} style={styles.summary}>
          <Text size={14} fontWeight={700} numberOfLines={1} style={styles.heading}>
            {t('recommendations_title')}
          </Text>
          <AvatarsStack
            persons={recommendations.map(({ memberFrom }) => avatarPerson(memberFrom))}
            displayLimit={2}
            overlap={SPACING_4}
          />
          <Button
            type="tertiary"
            size="medium"
            text={t('button_with_linked_recommendations')}
            onPress={() => props.navigateToTenantFileScreen?.()}
            style={styles.manage}
            buttonStyle={styles.borderless}
          />
        </Card>
      );
    }
    // Reached with an empty list and also with none at all, because the default above turns
    // undefined into an empty list.
    return (
      <Card hasShadow hasBorderRadius style={styles.invitation}>
        <Row>
          <Tag isSmall tagTheme={TAG_THEMES.NEW} />
        </Row>
        <Text role="heading" size={18} fontWeight={700} style={styles.centred}>
          {t('title')}
        </Text>
        <Text size={14} style={styles.centred}>
          {t('baseline')}
        </Text>
        <Button size="medium" text={t('button')} onPress={() => setRequestOpen(true)} style={styles.ask} />
      </Card>
    );
  }

  // The sheet reads the file again, so it must outlive each of the cards.
  return (
    <>
      {renderCard()}
      <BottomSheetSponsorRecommendationRequest
        isVisible={isRequestOpen}
        onClose={() => setRequestOpen(false)}
        source="messagerie"
      />
    </>
  );
}

/**
 * Read by the component only when it renders, by which time the module has been evaluated, so
 * standing below it is fine.
 */
const { SPACING_4, SPACING_8 } = METRICS;

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8, paddingVertical: SPACING_4, paddingRight: 0 },
  heading: { flexShrink: 1, color: COLORS.BLACK },
  manage: { marginLeft: 'auto' },
  borderless: { borderWidth: 0 },
  invitation: { alignItems: 'center', gap: SPACING_8 },
  centred: { textAlign: 'center', color: COLORS.BLACK },
  ask: { maxWidth: '100%', marginTop: SPACING_8 },
});
