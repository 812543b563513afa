/*
 * Lists the feature flags with a search field, and reports an edit as a complete new list of rows.
 * The search text is local state and only narrows what is drawn; the rows themselves belong to the
 * parent's form. Flags that are on at the server come first, each group keeping the incoming
 * order.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFlag } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { SearchBar } from '@/ui/input/SearchBar';
import { Section } from '@/ui/screen/Section';
import type { SectionProps } from './DevConfigForm';
import { OptionalToggleSwitch } from './OptionalToggleSwitch';
import { t } from './texts';

/** Memoised: it has some seventy rows, which typing in another section must not draw again. */
export const FeatureFlagsSection = memo(function FeatureFlagsSection(props: SectionProps<'localFeatureFlags'>) {
  const { value: rows, onChange } = props;
  // Kept in lower case, as the filter lowercases only the id and label. Empty text matches every
  // row.
  const [search, setSearch] = useState('');
  const matchingRows = rows.filter(({ id, label }) => [id, label].some((text) => text.toLowerCase().includes(search)));
  // Grouped by the server's value rather than the override, so a row does not move when it is
  // pressed. The toggle below maps over `rows`, not this list: otherwise an edit made during a
  // search would drop the hidden flags from the form.
  const sortedRows = [
    ...matchingRows.filter((row) => row.isRemoteFlagUsed),
    ...matchingRows.filter((row) => !row.isRemoteFlagUsed),
  ];

  return (
    <Section icon={<IconFlag size={20} />} title={t('featueFlag.title')} hasSeparator>
      <View style={styles.search}>
        <SearchBar
          placeholder="Feature flag ID or name"
          autoCapitalize="none"
          autoCorrect={false}
          value={search}
          onChangeText={(text) => setSearch(text.toLowerCase())}
          onTextCleared={() => setSearch('')}
        />
      </View>
      {sortedRows.map(({ id, label, desc, isUsed, isRemoteFlagUsed }) => (
        <OptionalToggleSwitch
          key={id}
          label={label}
          desc={`${desc} \n(Api flag: ${isRemoteFlagUsed ? 'activé' : 'désactivé'})`}
          value={isUsed}
          onToggle={(next) => onChange(rows.map((row) => (row.id === id ? { ...row, isUsed: next } : row)))}
          style={styles.row}
        />
      ))}
    </Section>
  );
});

const styles = StyleSheet.create({
  search: { marginBottom: METRICS.SCALED.SPACING_16 },
  row: { marginVertical: METRICS.SCALED.SPACING_8 },
});
