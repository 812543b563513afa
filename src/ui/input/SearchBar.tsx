import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View, type TextInput, type TextInputProps, type ViewProps } from 'react-native';
import { activationProps } from '@/platform/input/activationProps';
import { textEntry } from '@/platform/input/textEntry';
import { getFontWeight } from '@/theme/getFontWeight';
import { IconCross, IconSearch } from '@/theme/icons/icons';
import { MAX_FONT_SCALE } from '@/theme/Text';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import { RipplePressable } from '../touch/RipplePressable';
import { SteadyTextInput } from './SteadyTextInput';
import { searchBarT as t } from './texts';

export interface SearchBarProps extends Omit<TextInputProps, 'onPress' | 'style' | 'returnKeyType'> {
  /** Makes the bar a button: nothing can be typed into it. */
  onPress?(): void;
  /** The bar doesn't empty itself. */
  onTextCleared?(): void;
  /** When false there is no clear cross. Typing depends on `onPress` alone. */
  editable?: boolean;
  isLoading?: boolean;
  leftComponent?: ReactNode;
  ref?: Ref<TextInput>;
}

export function SearchBar(props: SearchBarProps) {
  const { onPress, onTextCleared, editable = true, isLoading, leftComponent, ref, ...fieldProps } = props;
  const { value, placeholder } = fieldProps;
  const fieldRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => fieldRef.current!, []);

  // The surface holds other controls, and a button may hold no field: it lies over it, and a press reaches the surface.
  const buttonProps: ViewProps | undefined = onPress && {
    accessible: true,
    role: 'button',
    'aria-label': [t('search'), value || placeholder].filter(Boolean).join(', '),
    ...activationProps(() => onPress()),
  };

  return (
    <View style={styles.clip}>
      <RipplePressable
        accessible={false}
        role="none"
        tabIndex={-1}
        backgroundRippleColor={BackgroundRippleColor.GREY}
        onPress={() => (onPress ? onPress() : fieldRef.current?.focus())}
        style={[styles.surface, !value && styles.emptySurface]}
      >
        <View style={styles.left}>{leftComponent ?? <IconSearch size={20} color={COLORS.BLACK} />}</View>
        <View style={styles.place}>
          <SteadyTextInput
            aria-label={t('search')}
            role="searchbox"
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            placeholderTextColor={COLORS.GREY_3}
            {...fieldProps}
            {...(onPress && { 'aria-hidden': true, tabIndex: -1 })}
            ref={fieldRef}
            editable={!onPress}
            returnKeyType="search"
            underlineColorAndroid={COLORS.TRANSPARENT}
            style={[styles.field, textEntry.style]}
          />
          {buttonProps && <View {...buttonProps} style={[StyleSheet.absoluteFill, styles.button]} />}
        </View>
        {isLoading && (
          <ActivityIndicator color={COLORS.GREY_3} accessibilityLabel={t('loading')} style={styles.spinner} />
        )}
        {!isLoading && !!value && editable && (
          <RipplePressable
            aria-label={t('clear')}
            backgroundRippleColor={BackgroundRippleColor.WHITE}
            android_ripple={{ borderless: true, radius: 24 }}
            onPress={() => onTextCleared?.()}
            style={styles.clear}
          >
            <IconCross size={METRICS.SPACING_12} />
          </RipplePressable>
        )}
      </RipplePressable>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { width: '100%', height: METRICS.GRID_48, borderRadius: 50, overflow: 'hidden' },
  surface: { flex: 1, flexDirection: 'row', borderRadius: 50, backgroundColor: COLORS.GREY_1 },
  emptySurface: { paddingRight: METRICS.SPACING_16 },
  left: { justifyContent: 'center', paddingLeft: METRICS.SPACING_16, paddingRight: METRICS.SPACING_12 },
  place: { flex: 1 },
  button: { borderRadius: METRICS.SPACING_8, outlineOffset: -2 },
  field: {
    flex: 1,
    padding: 0,
    color: COLORS.BLACK,
    fontSize: 16,
    fontFamily: getFontWeight(400, DEFAULT_FONT),
  },
  spinner: { paddingRight: METRICS.SPACING_16 },
  clear: {
    alignItems: 'center',
    justifyContent: 'center',
    width: METRICS.GRID_48,
    borderRadius: 50,
    outlineOffset: -2,
  },
});
