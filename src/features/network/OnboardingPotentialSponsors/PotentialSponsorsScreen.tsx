import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialSponsorsSelectors } from '@/domain/network/store/PotentialSponsorsSlice';
import { navigateToSearchMembersScreen } from '@/navigation/destinations/onboarding';
import { WhereAreMySponsorsDrawing } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { List } from '@/ui/list/List';
import { Screen } from '@/ui/screen/Screen';
import { canContinue } from '../onboarding/continueRules';
import { ContinueSection } from '../onboarding/ContinueSection';
import { DirectoryResultItem } from '../onboarding/DirectoryResultItem';
import { t } from './texts';

/** The members whom the import found among a newcomer's contacts. */
export default function PotentialSponsorsScreen() {
  const dispatch = useDispatch();
  const potentialSponsors = useTypedSelector(PotentialSponsorsSelectors.validPotentialSponsor);
  const hasWayOut = useTypedSelector(canContinue);
  const title = t('title', { count: potentialSponsors.length });

  if (!potentialSponsors.length) {
    return (
      <Screen title={title}>
        <EmptyContent
          icon={<WhereAreMySponsorsDrawing />}
          description={t('noContactMessage')}
          isButtonDisplayed
          text={t('goToDirectoryButton')}
          onPress={() => dispatch(navigateToSearchMembersScreen({ replaceRoute: true }))}
        />
      </Screen>
    );
  }
  return (
    <Screen title={title} scrolls={false} footer={hasWayOut && <ContinueSection />}>
      <List
        data={potentialSponsors}
        keyExtractor={({ member }) => member.vanity}
        renderRow={({ member }) => <DirectoryResultItem user={member} />}
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: METRICS.SPACING_24, paddingVertical: METRICS.SPACING_60 },
});
