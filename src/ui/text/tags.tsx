import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { ClickableText, type ClickableTextProps } from './ClickableText';

/** What the component of a tag is given: the font of the text around it and, with an id, `onPress`. */
export type TagProps = Omit<ClickableTextProps, 'label'>;

// The weight comes last: that of the text around is among the props.
export const B = (props: TagProps) => <Text {...props} fontWeight={600} />;
const I = (props: TagProps) => <Text {...props} style={[styles.i, props.style]} />;
const U = (props: TagProps) => <Text {...props} style={[styles.u, props.style]} />;
const S = (props: TagProps) => <Text {...props} style={[styles.s, props.style]} />;
export const A = (props: TagProps) => <ClickableText {...props} fontWeight={600} style={[styles.a, props.style]} />;

/** To bind one more tag and keep these: `parser: { ...tags, strong: B }`. */
export const tags = { b: B, i: I, u: U, s: S, a: A };

const styles = StyleSheet.create({
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  a: { color: COLORS.BRAND },
});
