import { StyleSheet, View } from 'react-native';
import { IconSearch } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { TextEntry, type TextEntryProps } from '../text/TextEntry';
import { useHasFocus } from '../text/useHasFocus';

type Search = Pick<TextEntryProps, 'value' | 'onChangeText' | 'placeholder'>;

interface Props {
  search?: Search;
  cancelLabel: string;
  onCancel(): void;
}

export function ChoiceListHeader({ search, cancelLabel, onCancel }: Props) {
  const [hasFocus, focusHandlers] = useHasFocus({});
  return (
    <View style={styles.header}>
      {search && (
        <View style={[styles.box, hasFocus && styles.focusedBox]}>
          <View style={styles.icon}>
            <IconSearch size={scale(16)} color={COLORS.GREY_3} />
          </View>
          <TextEntry
            role="searchbox"
            returnKeyType="search"
            autoCorrect={false}
            autoComplete="off"
            placeholderTextColor={COLORS.NEUTRAL_DARK_GRAY}
            {...search}
            {...focusHandlers}
          />
        </View>
      )}
      <TrackedTouchableOpacity hitSlop={METRICS.SPACING_12} onPress={() => onCancel()}>
        <Text style={styles.cancel}>{cancelLabel}</Text>
      </TrackedTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...PAGE_COLUMN,
    height: scale(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: scale(16),
  },
  box: {
    flex: 1,
    height: METRICS.GRID_36,
    flexDirection: 'row',
    marginRight: METRICS.SPACING_16,
    borderRadius: 3,
    backgroundColor: COLORS.GREY_2,
  },
  focusedBox: { boxShadow: `0 0 0 1px ${COLORS.BRAND}` },
  icon: { width: METRICS.GRID_36, alignItems: 'center', justifyContent: 'center' },
  cancel: { color: COLORS.BRAND },
});
