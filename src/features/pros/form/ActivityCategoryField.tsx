import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizeSearchable } from '@/core/normalizeSearchable';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ActivityCategory } from '@/domain/pros/model/ActivityCategory';
import { ActivityCategorySelectors, ActivityCategorySlice } from '@/domain/pros/store/ActivityCategorySlice';
import { FilterableSelect } from '@/forms/select/FilterableSelect';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { AppImage } from '@/ui/image/AppImage';
import { HorizontalSplitter } from '@/ui/layout/HorizontalSplitter';
import { ProField, withMandatoryMark } from './profileFields';
import { t } from './texts';

const matches = (search: string, { label }: ActivityCategory) =>
  normalizeSearchable(label).includes(normalizeSearchable(search));

export function ActivityCategoryField({ isSearchable = false }: { isSearchable?: boolean }) {
  const dispatch = useDispatch();
  const categories = useTypedSelector(ActivityCategorySelectors.items);
  const failure = useTypedSelector(ActivityCategorySelectors.error);

  return (
    <ProField name="activityCategory">
      {({ value, onChange, ...field }) => (
        <>
          <FilterableSelect<ActivityCategory>
            {...field}
            label={withMandatoryMark(t('activityCategory.label'), field.isRequired)}
            placeholder={t('activityCategory.placeholder')}
            cancelLabel={t('activityCategory.cancelLabel')}
            filterPlaceholder={t('activityCategory.filterPlaceholder')}
            filter={isSearchable ? matches : undefined}
            data={categories}
            value={categories?.find(({ id }) => id === value)}
            onChange={({ id }) => onChange(id)}
            keyExtractor={({ id }) => id}
            inputTextSelector={({ label }) => label}
            renderRow={({ item }) => <ActivityCategoryRow item={item} />}
          />
          {!!failure && (
            <InfoCard
              text={failure}
              linkText={t('retry')}
              onPressLink={() => dispatch(ActivityCategorySlice.actions.requestActivityCategories())}
              style={styles.failure}
            />
          )}
        </>
      )}
    </ProField>
  );
}

function ActivityCategoryRow({ item }: { item: ActivityCategory }) {
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <AppImage source={{ uri: item.iconUrl }} contentFit="contain" style={styles.icon} />
        <Text style={styles.label}>{item.label}</Text>
      </View>
      <HorizontalSplitter style={styles.splitter} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { marginTop: METRICS.SPACING_8 },
  row: { paddingHorizontal: METRICS.SPACING_16 },
  line: { minHeight: METRICS.GRID_60, flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  icon: { width: METRICS.GRID_32, height: METRICS.GRID_32, borderRadius: 4 },
  label: { flex: 1, color: COLORS.BLACK },
  splitter: { marginVertical: 0 },
});
