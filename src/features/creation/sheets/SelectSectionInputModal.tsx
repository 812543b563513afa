/*
 * Shows a sheet of entries grouped under titles, of which one can be active. A press hands the
 * entry straight to `onChange`; there is no draft and no confirm button, and the mark moves only
 * when the parent passes the new `value`. The entries can be of any type, as label and key are got
 * through the two extractor functions.
 */
import { StyleSheet, View } from 'react-native';
import { RadioItem } from '@/forms/select/RadioItem';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';

interface Props<Entry> extends Omit<EditSheetProps, 'icon'> {
  /**
   * The titles also serve as React keys, so no two sections may share one.
   */
  options: readonly { title: string; data: readonly Entry[] }[];
  /** One of the very entries of `options`. */
  value?: Entry | null;
  onChange(entry: Entry): void;
  itemLabelExtractor(entry: Entry): string;
  /**
   * Must differ between the entries of one section; the same key may return in another.
   */
  itemKeyExtractor(entry: Entry): string;
}

/** One choice among entries under titles. */
export function SelectSectionInputModal<Entry>({ title, ref, ...choice }: Props<Entry>) {
  return (
    <AdCreationModal ref={ref} title={title}>
      <Sections {...choice} />
    </AdCreationModal>
  );
}

// Apart, so that dozens of labels are looked up only while the sheet is open.
function Sections<Entry>(props: Omit<Props<Entry>, 'ref'>) {
  const { options, value, onChange, itemLabelExtractor, itemKeyExtractor } = props;
  // Each section is a radio group of its own for screen readers, yet all compare with the same
  // `value`. The comparison is by identity: a copy with equal content would leave nothing marked.
  return (
    <BottomSheetBody style={styles.sections}>
      {options.map(({ title, data }) => (
        <View key={title} role="radiogroup" aria-label={title}>
          <Text role="heading" size="regular" fontWeight={600} style={styles.title}>
            {title}
          </Text>
          {data.map((entry) => (
            <RadioItem
              key={itemKeyExtractor(entry)}
              label={itemLabelExtractor(entry)}
              isEditable
              isActive={entry === value}
              onPress={() => onChange(entry)}
              style={styles.entry}
            />
          ))}
        </View>
      ))}
    </BottomSheetBody>
  );
}

const styles = StyleSheet.create({
  sections: { gap: METRICS.SPACING_24, paddingTop: METRICS.SPACING_12 },
  title: { paddingVertical: METRICS.SPACING_8, color: COLORS.BLACK },
  entry: { minHeight: METRICS.GRID_48 },
});
