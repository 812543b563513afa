import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Accordion, type AccordionProps } from '@/ui/carousel/Accordion';
import { BulletList } from '@/ui/row/BulletList';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';

export interface TipProps extends AccordionProps {
  title?: string;
  desc?: string;
  /** In italics, right after `desc`. */
  example?: string;
  bulletItems?: readonly { key: string; text: string }[];
  /** When it first shows. */
  isOpen?: boolean;
  linkText?: string;
  onPressLink?(): void;
}

/** Advice at the top of a sheet, folded under its title. */
export function Tip(props: TipProps) {
  const { title, desc, example, bulletItems, isOpen, linkText, onPressLink, children, style, ...section } = props;
  return (
    <Accordion
      label={title}
      size={16}
      isOpenByDefault={isOpen}
      disableMountingAnimation={isOpen}
      enableAutoSizing
      hitSlop={SPACING_16}
      contentStyle={styles.body}
      {...section}
      style={[styles.tip, style]}
    >
      {!!(desc || example) && (
        <Text size={14} style={styles.text}>
          {desc}
          {!!example && <Text style={styles.example}>{!desc || desc.endsWith('\n') ? example : ` ${example}`}</Text>}
        </Text>
      )}
      {!!bulletItems?.length && (
        <BulletList
          items={bulletItems}
          textProps={{ size: 14, style: styles.text }}
          itemStyle={styles.bullet}
          style={styles.bullets}
        />
      )}
      {!!linkText && (
        <TouchableOpacity role="link" hitSlop={SPACING_8} onPress={() => onPressLink?.()}>
          <Text size={14} fontWeight={600} style={styles.link}>
            {linkText}
          </Text>
        </TouchableOpacity>
      )}
      {children}
    </Accordion>
  );
}

const { SPACING_8, SPACING_12, SPACING_16 } = METRICS;

const styles = StyleSheet.create({
  tip: { padding: SPACING_16, borderRadius: 8, backgroundColor: COLORS.GREY_4 },
  body: { gap: SPACING_12, paddingTop: SPACING_12 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  example: { fontStyle: 'italic' },
  bullets: { gap: SPACING_8 },
  bullet: { marginBottom: 0 },
  link: { lineHeight: 20, color: COLORS.BRAND },
});
