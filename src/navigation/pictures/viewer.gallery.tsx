import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { navigateToImagesBoardScreenAction, navigateToImagesViewerScreenAction } from '../destinations/pictures';
import { buildSettings } from '@/platform/settings/buildSettings';
import { IconShare } from '@/theme/icons/icons';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { HeaderAnimated } from '@/ui/header/HeaderAnimated';
import { AppImage } from '@/ui/image/AppImage';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { Section } from '@/ui/screen/Section';

const images = Array.from({ length: 12 }, (_, index) => ({
  uri: `${buildSettings.STAGING_QVL_URL}/pictures/house-${index + 1}.png`,
}));

/** A page as an ad's: a header over its picture, and the ways to the board and the viewer. */
export default function ViewerGallery() {
  const dispatch = useDispatch();
  const { width, height } = useWindowDimensions();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  return (
    <ScreenFrame statusBar={null}>
      <HeaderAnimated
        scrollHeight={width / 1.5 - DEFAULT_HEADER_HEIGHT}
        smoothness={1}
        animatedValue={offset}
        rightHeader={(color) => <IconShare size={20} color={color} />}
      />
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={1} contentContainerStyle={{ height: 2 * height }}>
        <AppImage source={images[0]} style={{ width, height: width / 1.5 }} />
        <Section title="Board">
          <FullWidthButton text="All twelve" onPress={() => dispatch(navigateToImagesBoardScreenAction({ images }))} />
        </Section>
        <Section title="Viewer">
          <FullWidthButton
            text="The last one"
            onPress={() => dispatch(navigateToImagesViewerScreenAction({ images, initialIndex: 11 }))}
          />
        </Section>
      </Animated.ScrollView>
    </ScreenFrame>
  );
}
