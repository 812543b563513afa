/*
 * Shows the headers in their variants on one gallery screen. A single `step` index drives both
 * step headers, and the footer button moves it on. The animated headers stand in windows of fixed
 * height with scrollables of their own, so their titles can be scrolled away inside the longer
 * page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Specimen } from '../gallery/Specimen';
import { IconEditOutline, IconShare } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '../button/FullWidthButton';
import { ScreenFrame } from '../screen/ScreenFrame';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { AnimatedTextHeader } from './AnimatedTextHeader';
import { ATHComponents } from './ATHComponents';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { Header } from './Header';
import { HeaderStep } from './HeaderStep';

/**
 * Its length is also the total number of steps.
 */
const STEPS = ['Catégorie', 'Description', 'Photos', 'Prix'];
/**
 * Twenty lines overflow a window 200 high; with fewer there might be nothing to scroll.
 */
const LINES = Array.from({ length: 20 }, (_, index) => `Ligne ${index + 1}`);
/**
 * Stands outside the component, so the icons and handlers are made once and not at each render.
 */
const OPTIONS = [
  { text: 'Partager', icon: <IconShare size={20} />, onPress() {} },
  { text: 'Modifier', icon: <IconEditOutline size={20} />, onPress() {} },
];

/**
 * The text is also the key, so the lines of one list must differ, which the numbers in `LINES`
 * ensure.
 */
const renderLine = (text: string) => (
  <Text key={text} style={styles.line}>
    {text}
  </Text>
);

export default function HeadersGallery() {
  const [step, setStep] = useState(0);
  // `remainingStep` leaves out the current step: at index 1 of 4 it is 4 - 1 - 1 = 2, from which
  // `HeaderStep` finds index 1 again.
  const steps = { title: STEPS[step], totalStep: STEPS.length, remainingStep: STEPS.length - 1 - step };
  // The remainder leads from the last step to the first: (3 + 1) % 4 = 0.
  const nextButton = <FullWidthButton text="Suivant" onPress={() => setStep((step + 1) % STEPS.length)} />;

  // The top header hides its back button at step 0, which keeps `step - 1` from falling below 0,
  // where `STEPS` has no title. The step header on white gets no `onBack`, so its back button
  // changes nothing.
  return (
    <ScreenFrame statusBar="light" footer={nextButton}>
      <HeaderStep {...steps} isBackDisplayed={step > 0} onBack={() => setStep(step - 1)} />
      <ScreenScrollView contentContainerStyle={styles.page}>
        <Specimen name="Steps on white">
          <HeaderStep {...steps} color={COLORS.BLACK} backgroundColor={COLORS.WHITE} isCloseDisplayed={false} />
        </Specimen>
        <Specimen name="Plain bars">
          <Header title="Vos parrains" left={<BackButton />} hasBorder />
          <Header title="Un titre bien trop long pour tenir sur une seule ligne" right={<CloseButton />} hasShadow />
        </Specimen>
        <Specimen name="Tag and options, sections">
          <View style={styles.window}>
            <AnimatedTextHeader
              isScrollable
              title="Avis"
              displayTagTheme="QVL_PRO"
              rightComponent={<ATHComponents.Options options={OPTIONS} />}
            >
              <ATHComponents.SectionList sections={[{ data: LINES }]} renderItem={({ item }) => renderLine(item)} />
            </AnimatedTextHeader>
          </View>
        </Specimen>
        <Specimen name="Inverted list">
          <View style={styles.window}>
            <AnimatedTextHeader isScrollable title="Messages" primaryColor={COLORS.PAPER_3}>
              <ATHComponents.FlatList inverted data={LINES} renderItem={({ item }) => renderLine(item)} />
            </AnimatedTextHeader>
          </View>
        </Specimen>
        <Specimen name="Title within the content">
          <View style={styles.window}>
            <AnimatedTextHeader isScrollable title="Détails" hasInPageTitle={false}>
              <ATHComponents.ScrollView>
                {renderLine('Avant le titre')}
                <ATHComponents.InPageHeaderTitle />
                {LINES.map(renderLine)}
              </ATHComponents.ScrollView>
            </AnimatedTextHeader>
          </View>
        </Specimen>
      </ScreenScrollView>
    </ScreenFrame>
  );
}

/**
 * `window` needs its fixed height: inside a scroll view, a list without a bound would grow to its
 * full content and never scroll by itself.
 */
const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_24 },
  window: { height: 200, borderWidth: 1, borderColor: COLORS.GREY_2 },
  line: { paddingVertical: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
});
