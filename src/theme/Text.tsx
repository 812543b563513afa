import {
  Children,
  cloneElement,
  forwardRef,
  Fragment,
  isValidElement,
  type ElementType,
  type ForwardedRef,
  type ReactNode,
  type RefAttributes,
} from 'react';
import {
  PixelRatio,
  Platform,
  Text as PlatformText,
  StyleSheet,
  type TextProps as PlatformTextProps,
} from 'react-native';
import { getFontWeight, isFontWeight, italicOf, type FontWeight } from './getFontWeight';
import { textDecorator } from './textDecorator';
import { DEFAULT_FONT, IS_NARROW, SHORTER_SIDE, type FontFamily } from './tokens';

const SIZES = { h1: 36, h2: 26, h3: 24, h4: 22, h5: 20, h6: 18, regular: 16, small: 14, tiny: 12 };

export type TextSize = keyof typeof SIZES | number;

interface Font {
  size?: TextSize;
  fontWeight?: FontWeight;
  fontFamily?: FontFamily;
}

export interface TextProps extends PlatformTextProps, Font {
  /** Drawn in place of the platform's text, with the same size and face. */
  as?: ElementType;
}

const toPoints = (size: TextSize = 'regular') => (typeof size === 'number' ? size : (SIZES[size] ?? SIZES.regular));

/** What a text was given of its font replaces what its direct children ask for. */
function passFontToChildren(children: ReactNode, font: Font & Pick<PlatformTextProps, 'maxFontSizeMultiplier'>) {
  if (typeof children !== 'object') return children;
  const givenFont = Object.entries(font).filter(([, value]) => value !== undefined);
  if (!givenFont.length) return children;
  return Children.map(children, (child) =>
    // A fragment takes no props: React complains about any.
    isValidElement(child) && child.type !== Fragment ? cloneElement(child, Object.fromEntries(givenFont)) : child,
  );
}

/** `forwardRef`, typed so that a generic component keeps its type parameters. */
const betterForwardRef = forwardRef as <Handle, Props = {}>(
  render: (props: Props, ref: ForwardedRef<Handle>) => ReactNode,
) => (props: Props & RefAttributes<Handle>) => ReactNode;

/** For every text that follows the system's font size: beyond this, words no longer fit into buttons, tabs and cards. */
export const MAX_FONT_SCALE = 1.5;
/** For a title or a word that must stay whole in a place of its own: 1.2 on the smallest phones, and more on each wider. */
export const MAX_TITLE_FONT_SCALE = Math.min(SHORTER_SIDE / 267, MAX_FONT_SCALE);
/** For a word that fills its place on the smallest phones as it is. */
export const MAX_TIGHT_FONT_SCALE = Math.min(Math.max(SHORTER_SIDE / 320, 1), MAX_FONT_SCALE);

/** Whether the system's letters are larger than usual: what keeps to a line or two may then take more. */
export const hasLargeLetters = () => PixelRatio.getFontScale() > 1;

/** The `numberOfLines` of a text that usually keeps to so many: in large letters, or on a small phone, it gets one more. */
export const upToLines = (count: number) => (hasLargeLetters() || IS_NARROW ? count + 1 : count);

/**
 * An iPhone rounds the box of a text up to whole pixels. What fills it to the last gets too little by a hair at times, and
 * the last line is left out: a little less in each line leaves it room, in a box as high as before.
 */
const withRoomForLastLine = (lineHeight: number | undefined) =>
  Platform.OS === 'ios' && lineHeight ? { lineHeight: lineHeight - 0.01 } : undefined;

/** Android leaves room for the tallest letters of the whole font: without a line height, words would stand too low. */
const withoutFontPadding = () => (Platform.OS === 'android' ? { includeFontPadding: false } : undefined);

// In whole pixels: with parts of one, Android would draw hardly anything in the lower padding.
const TAIL = PixelRatio.roundToNearestPixel(2);

/**
 * For lines hardly higher than their letters, whose tails and accents leave the text's box: a phone cuts them off there. The
 * margin takes the room back.
 */
export const ROOM_FOR_TAILS = { paddingVertical: TAIL, marginVertical: -TAIL };

/** The one component that draws text. It sets no colour. */
export const Text = betterForwardRef<PlatformText, TextProps>(function Text(props, ref) {
  const { as: TextComponent = PlatformText, size, fontWeight, fontFamily, style, children, ...rest } = props;
  const { fontWeight: styleWeight, fontStyle, ...ownStyle } = StyleSheet.flatten(style) ?? {};
  const weight = fontWeight ?? (isFontWeight(styleWeight) ? styleWeight : 400);
  const face = getFontWeight(weight, fontFamily ?? DEFAULT_FONT);
  const font = { fontSize: toPoints(size), fontFamily: fontStyle === 'italic' ? italicOf(face) : face };
  const drawnStyle = { ...font, ...withoutFontPadding(), ...ownStyle, ...withRoomForLastLine(ownStyle.lineHeight) };
  const { maxFontSizeMultiplier } = rest;
  const content = passFontToChildren(children, { size, fontWeight, fontFamily, maxFontSizeMultiplier });

  return (
    <TextComponent suppressHighlighting maxFontSizeMultiplier={MAX_FONT_SCALE} {...rest} ref={ref} style={drawnStyle}>
      {textDecorator.current ? textDecorator.current(content, drawnStyle) : content}
    </TextComponent>
  );
});
