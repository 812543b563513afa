import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialSponsorsSelectors } from '@/domain/network/store/PotentialSponsorsSlice';
import { navigateToPotentialSponsorsScreen, navigateToSearchMembersScreen } from '@/navigation/destinations/onboarding';
import { IconPhoneAlt } from '@/theme/icons/icons';
import { CoeurMibble } from '@/theme/illustrations/CoeurMibble';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { SearchBar } from '@/ui/input/SearchBar';
import { TitledBlock } from '@/ui/layout/TitledBlock';
import { ClickableText } from '@/ui/text/ClickableText';
import { DirectoryResultItem } from '../onboarding/DirectoryResultItem';
import { t } from './texts';

const SUGGESTIONS_SHOWN = 3;
const STEPS = ['step1', 'step2', 'step3'] as const;

export const TextLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <ClickableText fontWeight={600} onPress={onPress} style={styles.link}>
    {text}
  </ClickableText>
);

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
  const found = useTypedSelector(PotentialSponsorsSelectors.validPotentialSponsor);
  return (
    <TitledBlock gap={METRICS.SPACING_16} title={t('suggestionsTitle')}>
      <View>
        {found.slice(0, SUGGESTIONS_SHOWN).map(({ id, member }) => (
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

export const Explanations = () => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <CoeurMibble style={styles.heart} />
      <Text role="heading" size="h4" fontWeight={600} style={styles.text}>
        {t('explanations.title')}
      </Text>
    </View>
    {STEPS.map((step, index) => (
      <View key={step} style={styles.step}>
        <Text size={32} fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.number}>
          {`${index + 1}.`}
        </Text>
        <View style={styles.stepTexts}>
          <Text fontWeight={600} style={styles.title}>
            {t(`explanations.${step}.title`)}
          </Text>
          <Text size="small" style={styles.stepBody}>
            {t(`explanations.${step}.body`)}
          </Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: METRICS.SPACING_16 },
  title: { lineHeight: 24, color: COLORS.BLACK },
  text: { color: COLORS.BLACK },
  link: { alignSelf: 'center', paddingVertical: METRICS.SPACING_12, lineHeight: 20, color: COLORS.BRAND },
  heart: { width: METRICS.GRID_64, height: METRICS.GRID_64 },
  heading: { alignItems: 'center', gap: METRICS.SPACING_8 },
  step: { flexDirection: 'row', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_8 },
  number: { minWidth: METRICS.GRID_36, lineHeight: 36, color: COLORS.BRAND },
  stepTexts: { flex: 1, gap: METRICS.SPACING_4 },
  stepBody: { lineHeight: 20, color: COLORS.PAPER_1 },
});
