import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialSponsorsSelectors } from '@/domain/network/store/PotentialSponsorsSlice';
import { navigateToPotentialSponsorsScreen, navigateToSearchMembersScreen } from '@/navigation/destinations/onboarding';
import { IconPhoneAlt } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { SearchBar } from '@/ui/input/SearchBar';
import { TitledBlock } from '@/ui/layout/TitledBlock';
import { DirectoryResultItem } from '../onboarding/DirectoryResultItem';
import { TextLink } from './TextLink';
import { t } from './texts';

const SUGGESTIONS_SHOWN = 3;

export function ImportSection({ onImport }: { onImport(): void }) {
  const isImporting = useTypedSelector(PotentialSponsorsSelectors.isFetching);
  return (
    <TitledBlock gap={METRICS.SPACING_16} title={t('displayContacts')}>
      <FullWidthButton
        text={t('importContactsButton')}
        icon={<IconPhoneAlt size={20} color={COLORS.WHITE} />}
        label={TOUCH.RETRIEVE_PHONE_CONTACTS}
        isLoading={isImporting}
        isDisabled={isImporting}
        onPress={() => onImport()}
      />
    </TitledBlock>
  );
}

export function SuggestionsSection() {
  const dispatch = useDispatch();
  const potentialSponsors = useTypedSelector(PotentialSponsorsSelectors.validPotentialSponsor);
  return (
    <TitledBlock gap={METRICS.SPACING_16} title={t('suggestionsTitle')}>
      <View>
        {potentialSponsors.slice(0, SUGGESTIONS_SHOWN).map(({ id, member }) => (
          <DirectoryResultItem key={id} user={member} />
        ))}
        <TextLink text={t('showAllSuggestions')} onPress={() => dispatch(navigateToPotentialSponsorsScreen())} />
      </View>
    </TitledBlock>
  );
}

export function SearchSection() {
  const dispatch = useDispatch();

  function openSearch() {
    trackQvlEvent('onboarding - directory input clicked', {});
    dispatch(navigateToSearchMembersScreen());
  }

  return (
    <TitledBlock gap={METRICS.SPACING_16} title={t('searchBar.title')}>
      <SearchBar editable={false} placeholder={t('searchBar.placeholder')} onPress={openSearch} />
    </TitledBlock>
  );
}
