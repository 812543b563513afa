/*
 * Shows the photo tips for an ad's category as a bottom sheet with one step at a time. The step
 * index is the only state: it selects the texts, the examples, the height of the sheet and the
 * step that is tracked. Both footer buttons go through one function, which closes the sheet when
 * there is no step in that direction. Closing also returns to the first step, so the next opening
 * starts there.
 */
import { Fragment, useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEffectEvent } from '@/core/useEffectEvent';
import { IconChecked, IconDelete } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { Paginator } from '@/ui/header/Paginator';
import { AppImage } from '@/ui/image/AppImage';
import { Footer } from '@/ui/overlay/Footer';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { RichText } from '@/ui/text/RichText';
import { cameraModalT } from '../adding/texts';
import { getSteps, type PictureTipStep } from './pictureTips';
import { t } from './texts';

/**
 * The category chooses the steps. The type is only sent with the tracking event.
 */
export interface AdKind {
  classifiedCategory?: string;
  classifiedType?: string;
}

interface Props extends AdKind {
  isVisible: boolean;
  onClose(): void;
}

export function PicturesTipsModal({ classifiedCategory, classifiedType, isVisible, onClose }: Props) {
  const [index, setIndex] = useState(0);
  // Never empty, since a category without tips of its own gets those for the home.
  const steps = getSteps(classifiedCategory);
  // The index has to point to an existing step, because the lines below read the step without a
  // check.
  const step = steps[index];
  // The room below the status bar or notch, which the sheet must not exceed.
  const fullHeight = useWindowDimensions().height - useSafeAreaInsets().top;
  // A step of 680 on a window with 600 available gives 600. A step without a height of its own
  // takes all 600.
  const height = Math.min(step.snapPoint ?? fullHeight, fullHeight);
  // Keeps the same array until the height changes, where a literal in the markup would be a new
  // one at each render.
  const snapPoints = useMemo(() => [height], [height]);

  // Steps are counted from 1 in the event. As an effect event it reads the current category and
  // type without making their changes count as a view.
  const track = useEffectEvent(() =>
    trackQvlEvent('ad creation - photo tips', {
      tips_step: index + 1,
      ad_category: classifiedCategory,
      ad_type: classifiedType,
    }),
  );
  // Tracks the first step on opening and then each step moved to, backwards as well.
  useEffect(() => {
    if (isVisible) track();
  }, [isVisible, index]);

  // Both updates belong together: with the sheet hidden in the same render, the effect sees the
  // index return to 0 but tracks nothing. If the owner hid the sheet later, closing from another
  // step would count as a view of the first.
  function close() {
    setIndex(0);
    onClose();
  }

  // From the first step, going back asks for index -1, which holds nothing, so the sheet closes.
  // In a list of four, going on from the last asks for index 4 with the same result. The last
  // button therefore only closes, whatever its text says.
  const moveTo = (next: number) => () => (steps[next] ? setIndex(next) : close());

  // The key makes a new scroll view for each step, so a step opens at its top rather than at the
  // offset of the one before.
  return (
    <BottomSheet
      aria-label={cameraModalT('tipsCard.link')}
      snapPoints={snapPoints}
      isVisible={isVisible}
      onClose={close}
    >
      <View style={styles.top}>
        <Paginator currentStep={index} totalStep={steps.length} dotStyleMode="GREEN" />
        <Text role="heading" size="h4" fontWeight={700} style={styles.centred}>
          {step.title}
        </Text>
      </View>
      <SheetListScrollView key={index} contentContainerStyle={styles.page}>
        <RichText style={styles.centred}>{step.text}</RichText>
        <Examples {...step} />
      </SheetListScrollView>
      <Footer isOpen style={styles.footer}>
        <Button
          type="secondary"
          text={t('previous')}
          onPress={moveTo(index - 1)}
          style={styles.back}
          buttonStyle={styles.button}
        />
        <Button text={step.nextCta} onPress={moveTo(index + 1)} style={styles.next} buttonStyle={styles.button} />
      </Footer>
    </BottomSheet>
  );
}

function Examples({ layout, isPortrait, pictures }: PictureTipStep) {
  const isList = layout === 'list';
  // In a list the divider goes before this picture, which splits the good from the bad only
  // because the lists number their good examples first. Without a bad one it is undefined and no
  // divider appears. Grids mix both kinds and have none.
  const firstBad = pictures.find(({ type }) => type === 'bad');
  return (
    <View style={styles.examples}>
      {pictures.map((picture) => (
        <Fragment key={picture.source}>
          {isList && picture === firstBad && <Divider />}
          <View accessible role="img" aria-label={t(picture.type)} style={isList ? styles.whole : styles.half}>
            <AppImage
              isAutoResizeEnabled
              source={{ uri: picture.source }}
              style={[styles.picture, { height: isList || isPortrait ? 200 : 95 }]}
            />
            <View style={styles.badge}>
              {picture.type === 'good' ? (
                <IconChecked size={22} color={COLORS.BRAND} />
              ) : (
                <IconDelete size={22} color={COLORS.ERROR} />
              )}
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const Divider = () => (
  <View style={[styles.whole, styles.divider]}>
    <View style={styles.line} />
    <Text size="small" style={styles.dividerText}>
      {t('weDoNotRecommend')}
    </Text>
    <View style={styles.line} />
  </View>
);

const { SPACING_2, SPACING_8, SPACING_12, SPACING_16, SPACING_24 } = METRICS;

/**
 * In the footer the growth factors 2 and 3 give the back button two fifths and the next button
 * three fifths of the width left by the gap.
 */
const styles = StyleSheet.create({
  top: { gap: SPACING_16, padding: SPACING_24, paddingBottom: SPACING_12 },
  centred: { textAlign: 'center', color: COLORS.BLACK },
  page: { gap: SPACING_16, paddingHorizontal: SPACING_24, paddingBottom: SPACING_24 },
  examples: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING_16 },
  whole: { width: '100%' },
  // Two grow to fill a row, and a third never fits.
  half: { flexGrow: 1, flexBasis: '40%' },
  picture: {
    width: '100%',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: COLORS.GREY_1,
    backgroundColor: COLORS.GREY_4,
  },
  badge: {
    position: 'absolute',
    top: SPACING_8,
    left: SPACING_8,
    padding: SPACING_2,
    borderRadius: SPACING_16,
    backgroundColor: COLORS.WHITE,
  },
  divider: { flexDirection: 'row', alignItems: 'center', gap: SPACING_12 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.GREY_2 },
  dividerText: { color: COLORS.NEUTRAL_400 },
  footer: { flexDirection: 'row', gap: SPACING_12 },
  back: { flex: 2 },
  next: { flex: 3 },
  button: { paddingHorizontal: SPACING_8 },
});
