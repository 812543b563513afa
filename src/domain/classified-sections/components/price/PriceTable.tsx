/*
 * Draws a bordered box for each row, with a label on the left and a price on the right. Nothing is
 * computed or formatted: the caller supplies the strings, their order and the flags that alter a
 * row's look. The flags are independent of each other and can be combined.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';

/**
 * The flags change only the look of a row; a total is not checked against the rows above it.
 */
interface PriceTableRow {
  /** Unique in its table. */
  label: string;
  /** Already written as money. */
  price: string;
  /**
   * Sets the whole row in the larger size and makes the label as bold as the price.
   */
  isTotal?: boolean;
  isCrossedOut?: boolean;
  /**
   * Colours the price and, if it is also crossed out, the line through it.
   */
  isDiscount?: boolean;
}

/**
 * The remaining view props go on the outer view. The caller's style comes after the table's own,
 * so it adds to it and wins where both set the same property.
 */
export function PriceTable({ data, style, ...rest }: ViewProps & { data: readonly PriceTableRow[] }) {
  return (
    <View {...rest} style={[styles.table, style]}>
      {data.map(({ label, price, isTotal, isCrossedOut, isDiscount }) => {
        const size = isTotal ? 'regular' : 'small';
        // The label is the React key, hence the need for it to be unique. Being accessible as a
        // whole, the row is one stop for a screen reader, which gets label and price together.
        return (
          <View key={label} accessible style={styles.row}>
            <Text size={size} fontWeight={isTotal ? 600 : 400} style={styles.label}>
              {label}
            </Text>
            <Text
              size={size}
              fontWeight={600}
              style={[styles.price, isCrossedOut && styles.crossedOut, isDiscount && styles.discount]}
            >
              {price}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * In a price's style list the discount comes last, so its colour replaces the black. The
 * crossed-out style sets no colour, which lets the two be used together.
 */
const styles = StyleSheet.create({
  table: { gap: METRICS.SPACING_16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    padding: scale(15),
    borderWidth: 1,
    borderColor: COLORS.PAPER_2,
    borderRadius: 4,
  },
  label: { flex: 1, color: COLORS.BLACK },
  price: { color: COLORS.BLACK },
  crossedOut: { textDecorationLine: 'line-through' },
  discount: { color: COLORS.BRAND, textDecorationColor: COLORS.BRAND },
});
