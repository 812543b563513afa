import { use, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PageMarginContext } from './ScreenScrollView';

const { SPACING_8, SPACING_24, SPACING_40 } = METRICS.SCALED;

interface Props extends ViewProps {
  title?: string;
  /** Before the title. */
  icon?: ReactNode;
  /** After the title. */
  tagComponent?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** A grey band under the block, from side to side. */
  hasSeparator?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
}

/** A titled block of a detail screen. It has side margins of its own, unless the page already has some. */
export function Section({
  title,
  icon,
  tagComponent,
  titleStyle,
  hasSeparator = false,
  separatorStyle,
  style,
  children,
  ...rest
}: Props) {
  const pageMargin = use(PageMarginContext);
  const margins = { marginTop: hasSeparator ? SPACING_24 : SPACING_40, marginHorizontal: pageMargin ? 0 : SPACING_24 };

  return (
    <>
      <View {...rest} style={[margins, style]}>
        {!!title && (
          <View style={styles.titleRow}>
            {icon}
            <Text role="heading" size={18} fontWeight={600} style={[styles.title, titleStyle]}>
              {title}
            </Text>
            {tagComponent}
          </View>
        )}
        {children}
      </View>
      {hasSeparator && <View style={[styles.separator, { marginHorizontal: -pageMargin }, separatorStyle]} />}
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8, marginBottom: SPACING_24 },
  title: { flex: 1, minWidth: 0, lineHeight: 22, color: COLORS.BLACK },
  separator: { height: 10, marginTop: SPACING_24, backgroundColor: COLORS.GREY_1 },
});
