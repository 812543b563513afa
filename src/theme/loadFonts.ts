import { Fraunces_300Light } from '@expo-google-fonts/fraunces/300Light';
import { Fraunces_400Regular } from '@expo-google-fonts/fraunces/400Regular';
import { Fraunces_500Medium } from '@expo-google-fonts/fraunces/500Medium';
import { Fraunces_700Bold } from '@expo-google-fonts/fraunces/700Bold';
import { Fraunces_900Black } from '@expo-google-fonts/fraunces/900Black';
import { PlusJakartaSans_500Medium } from '@expo-google-fonts/plus-jakarta-sans/500Medium';
import { PlusJakartaSans_500Medium_Italic } from '@expo-google-fonts/plus-jakarta-sans/500Medium_Italic';
import { PlusJakartaSans_700Bold } from '@expo-google-fonts/plus-jakarta-sans/700Bold';
import { PlusJakartaSans_700Bold_Italic } from '@expo-google-fonts/plus-jakarta-sans/700Bold_Italic';
import { logger } from '@/core/logger';
import { registerFonts } from '@/platform/drawing/fonts';
import type { FontFace } from './getFontWeight';

// Free families stand in for Satoshi and QuincyCF, which need a licence: with one, only these files change.
const FONT_FILES: Record<FontFace, number> = {
  'Satoshi-Medium': PlusJakartaSans_500Medium,
  'Satoshi-MediumItalic': PlusJakartaSans_500Medium_Italic,
  'Satoshi-Bold': PlusJakartaSans_700Bold,
  'Satoshi-BoldItalic': PlusJakartaSans_700Bold_Italic,
  'QuincyCF-Light': Fraunces_300Light,
  'QuincyCF-Text': Fraunces_400Regular,
  'QuincyCF-Medium': Fraunces_500Medium,
  'QuincyCF-Bold': Fraunces_700Bold,
  'QuincyCF-Black': Fraunces_900Black,
  'PatrickHandSC-Regular': require('@expo-google-fonts/patrick-hand-sc/PatrickHandSC_400Regular.ttf'),
};

let registration: Promise<void> | undefined;

/** Resolves when the first screen can be drawn. Never rejects: the system's font is better than no application. */
export const loadFonts = () =>
  (registration ??= registerFonts(FONT_FILES, ['Satoshi-Medium', 'Satoshi-Bold', 'QuincyCF-Bold']).catch((error) =>
    logger.warn('loadFonts', error),
  ));
