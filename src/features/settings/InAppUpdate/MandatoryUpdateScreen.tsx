/*
 * Fills the screen with a logo, a heading picked at random, an explanation and a button that
 * dispatches the update action. The button is the one thing to press here, and pressing it changes
 * nothing in the state of this component. Internal builds also show their version at the bottom.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { getLongAppVersion, isInternalFlavor } from '@/core/flavour';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { mandatoryT as t } from './texts';
import { displayForceUpdate } from './updateActions';

/**
 * Text keys of the headings. A new one needs its text and a place here; the pick follows the
 * length of the list.
 */
const AFFRONTS = ['affront1', 'affront2', 'affront3', 'affront4', 'affront5'] as const;

/** The only screen of a version that the service no longer accepts. */
export default function MandatoryUpdateScreen() {
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  // The initialiser runs once per mount, so the heading does not change at a re-render.
  // Math.random stays below 1: 0.99 × 5 is 4.95, floored to 4, the last index.
  const [affront] = useState(() => AFFRONTS[Math.floor(Math.random() * AFFRONTS.length)]);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.column}>
        <IconLogo size={30} color={COLORS.WHITE} />
        <Text
          role="heading"
          size={50}
          fontFamily={FONTS.QUINCY_CF}
          fontWeight={700}
          // As large as the smallest phone allows.
          maxFontSizeMultiplier={1}
          style={[styles.text, styles.title]}
        >
          {t(affront)}
        </Text>
        <Text size="h6" style={[styles.text, styles.explanation]}>
          {t('newupdates')}
        </Text>
        <Button
          type="tertiary"
          text={t('download')}
          textColor={COLORS.WHITE}
          buttonStyle={styles.outline}
          onPress={() => dispatch(displayForceUpdate())}
        />
      </View>
      {isInternalFlavor() && (
        <Text size="small" style={[styles.text, styles.version]}>
          {getLongAppVersion()}
        </Text>
      )}
    </View>
  );
}

/**
 * The column takes the height that is left and centres its content, which pushes the version line
 * to the bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: COLORS.BRAND },
  column: {
    flex: 1,
    maxWidth: 420,
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_16,
    padding: METRICS.SPACING_24,
  },
  text: { color: COLORS.WHITE, textAlign: 'center' },
  // The longest word must fit a small phone.
  title: { marginHorizontal: -METRICS.SPACING_20 },
  explanation: { marginBottom: METRICS.SPACING_16, lineHeight: 26 },
  outline: { borderColor: COLORS.WHITE },
  version: { padding: METRICS.SPACING_24 },
});
