import type { Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';
import { textEntry } from '@/platform/input/textEntry';
import { getFontWeight } from '@/theme/getFontWeight';
import { IconCross, IconSearch } from '@/theme/icons/icons';
import { MAX_FONT_SCALE } from '@/theme/Text';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { SteadyTextInput } from '@/ui/input/SteadyTextInput';
import { searchBarT } from '@/ui/input/texts';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { t } from './texts';

interface Props extends TextInputProps {
  onClearText(): void;
  ref?: Ref<TextInput>;
}

export function LocationSearchInput({ onClearText, placeholder = t('googleplacesplacehodlerCrea'), ...field }: Props) {
  return (
    <View style={styles.row}>
      <IconSearch size={18} color={COLORS.GREY_3} />
      <SteadyTextInput
        role="searchbox"
        aria-label={searchBarT('search')}
        returnKeyType="search"
        // The suggestions live only as long as the focus: the search key must not take them away.
        submitBehavior="submit"
        blurOnSubmit={false}
        autoCorrect={false}
        placeholder={placeholder}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        placeholderTextColor={COLORS.GREY_3}
        underlineColorAndroid={COLORS.TRANSPARENT}
        {...field}
        style={[styles.field, textEntry.style, !field.value && styles.alone]}
      />
      {!!field.value && (
        <View {...textEntry.keepFocusProps}>
          <RipplePressable
            aria-label={searchBarT('clear')}
            backgroundRippleColor={BackgroundRippleColor.GREY}
            android_ripple={{ borderless: true, radius: 20 }}
            onPress={() => onClearText()}
            style={styles.clear}
          >
            <IconCross size={METRICS.SCALED.SPACING_12} />
          </RipplePressable>
        </View>
      )}
    </View>
  );
}

const HEIGHT = METRICS.SCALED.SPACING_40;

const styles = StyleSheet.create({
  row: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: METRICS.SPACING_12,
    borderRadius: HEIGHT / 2,
    backgroundColor: COLORS.GREY_1,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    marginLeft: METRICS.SPACING_8,
    padding: 0,
    color: COLORS.BLACK,
    fontSize: 16,
    fontFamily: getFontWeight(400, DEFAULT_FONT),
  },
  alone: { marginRight: METRICS.SPACING_12 },
  clear: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center', borderRadius: HEIGHT / 2 },
});
