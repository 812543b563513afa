import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { RelationMember } from '@/domain/network/model/RelationMember';
import { SearchMemberRelationsSelectors } from '@/domain/network/store/SearchMemberRelationsSlice';
import { HighFivePeopleDrawing, WhereAreMySponsorsDrawing } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { BackButton } from '@/ui/header/BackButton';
import { SearchBar } from '@/ui/input/SearchBar';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { List } from '@/ui/list/List';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DirectoryResultItem } from '../onboarding/DirectoryResultItem';
import { t } from './texts';
import { useMemberSearch } from './useMemberSearch';

const DRAWINGS = { emptyState: HighFivePeopleDrawing, noResults: WhereAreMySponsorsDrawing };

const renderMember = (member: RelationMember) => <DirectoryResultItem user={member} />;
const keyOf = ({ vanity }: RelationMember) => vanity;

function Placeholder({ kind }: { kind: keyof typeof DRAWINGS }) {
  const Drawing = DRAWINGS[kind];
  return (
    <EmptyContent icon={<Drawing size={200} />} subtitle={t(`${kind}.title`)} description={t(`${kind}.subtitle`)} />
  );
}

/** The directory, as a newcomer searches it for sponsors. */
export default function SearchMembersScreen() {
  const { top } = useSafeAreaInsets();
  const members = useTypedSelector(SearchMemberRelationsSelectors.members);
  const { query, changeQuery, search, stage, isLoading } = useMemberSearch();
  const hasResults = stage === 'answered' && members.length > 0;

  return (
    <ScreenFrame>
      <View style={[styles.bar, { paddingTop: top }, hasResults && styles.raised]}>
        <View style={styles.field}>
          <SearchBar
            value={query}
            placeholder={t('searchbarPlaceholder')}
            leftComponent={<BackButton />}
            autoFocus
            autoCorrect={false}
            isLoading={isLoading}
            onChangeText={changeQuery}
            onTextCleared={() => changeQuery('')}
            onSubmitEditing={search}
          />
        </View>
      </View>
      {hasResults ? (
        <List
          // Another answer is read from its top.
          key={members.map(keyOf).join()}
          data={members}
          keyExtractor={keyOf}
          renderRow={renderMember}
          keyboardShouldPersistTaps="handled"
          style={PAGE_COLUMN}
          contentContainerStyle={styles.rows}
        />
      ) : (
        <ScreenScrollView keyboardDismissMode="on-drag">
          {stage === 'failed' ? (
            <LoadFailure onRetry={search} />
          ) : (
            <Placeholder kind={stage === 'initial' ? 'emptyState' : 'noResults'} />
          )}
        </ScreenScrollView>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1, backgroundColor: COLORS.WHITE },
  raised: { boxShadow: SHADOWS[3] },
  field: { ...PAGE_COLUMN, paddingHorizontal: METRICS.SPACING_16, paddingVertical: METRICS.SPACING_12 },
  rows: { paddingHorizontal: METRICS.SPACING_24, paddingTop: METRICS.SPACING_8, paddingBottom: METRICS.SPACING_32 },
});
