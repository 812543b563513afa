import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { LocationInputProps } from '@/domain/search/components/inputs/LocationInput';
import { LocationInputSearchClassified } from '@/domain/search/components/inputs/LocationInputSearchClassified';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { useLanguage } from '@/i18n/useLanguage';
import { IconLocationPinOutline } from '@/theme/icons/icons';
import { MAX_TITLE_FONT_SCALE, ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { ClickableText } from '@/ui/text/ClickableText';
import { selectHomeLocation } from '../tasks/homeLists';
import { homeScreenT as t } from '../texts';
import { getFilterValue } from './getFilterValue';

interface Props extends Pick<LocationInputProps, 'ref'> {
  title: string;
}

/** The title of a tab's list, with the home's place or the button that chooses one. */
export const LocationFilter = memo(function LocationFilter({ title, ref }: Props) {
  useLanguage();
  const dispatch = useDispatch();
  const location = useTypedSelector(selectHomeLocation);
  const place = getFilterValue(location);

  const renderLine = (open: () => void) => (
    <View style={styles.line}>
      <Text role="heading" size="h6" fontWeight={600} maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.title}>
        {title}
        {!!place && ' '}
        {!!place && (
          <ClickableText onPress={open} style={styles.place}>
            {place}
          </ClickableText>
        )}
      </Text>
      {!place && (
        <Button
          type="secondary"
          size="small"
          text={t('location')}
          icon={<IconLocationPinOutline size={16} color={COLORS.BLACK} />}
          onPress={() => open()}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          style={styles.button}
          buttonStyle={IS_NARROW && styles.tight}
        />
      )}
    </View>
  );

  return (
    <LocationInputSearchClassified
      ref={ref}
      value={location}
      defaultRadius={location?.radius}
      // Whatever was last searched for, the home offers a radius.
      searchedCategory=""
      onChange={(picked) => dispatch(ClassifiedFiltersSlice.actions.updateHomeActiveFilter({ location: picked }))}
      renderInputComponent={(_, open) => renderLine(open)}
    />
  );
});

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    minHeight: METRICS.GRID_32,
    paddingHorizontal: METRICS.SPACING_24,
  },
  title: { ...ROOM_FOR_TAILS, flex: 1, lineHeight: 20, color: COLORS.BLACK },
  button: { flexShrink: 1 },
  tight: { paddingHorizontal: METRICS.SPACING_8 },
  place: { color: COLORS.BRAND },
});
