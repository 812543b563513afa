import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useEffectEvent as useLatestCallback } from '@/core/useEffectEvent';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { IconCameraOutlined, IconRotatePicture, IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { CloseButton } from '@/ui/header/CloseButton';
import { Header } from '@/ui/header/Header';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { useModal } from '@/ui/sheet/useModal';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { cardT } from '../../cards/texts';
import { CameraModal } from '../adding/CameraModal';
import { useSystemBack } from '../CoveringPage';
import { COVER_COPY } from '../pictureAt';
import { encodePicture, reportPictureFailure } from '../pictureFiles';
import { BottomSheetDeletePhoto } from './pictureSheets';
import { editorT } from './texts';

const EDITING_EVENT = 'ad creation - editing a photo';
const TURN_TIMING = { duration: METRICS.ANIMATE_SHORT };

interface Props {
  picture: PictureItem;
  /** Without a replacement the picture is removed. */
  onChange(replacement?: PictureItem): void;
  onClose(): void;
}

export function EditPictureModal({ picture, onChange, onClose }: Props) {
  const [turns, setTurns] = useState(0);
  const [isEncoding, setEncoding] = useState(false);
  const sheet = useRef<SheetHandle>(null);
  const deletion = useModal();

  // A turned file may be ready only after the member has left, deleted or replaced the picture.
  const isOver = useRef(false);
  const finish = useLatestCallback((replacement?: PictureItem) => {
    if (!isOver.current) onChange(replacement);
    isOver.current = true;
    deletion.handleClose();
  });

  function close() {
    isOver.current = true;
    onClose();
  }

  function rotate() {
    if (isEncoding) return;
    setTurns(turns + 1);
    trackQvlEvent(EDITING_EVENT, { editing_action: 'rotate' });
  }

  function confirm() {
    const angle = (turns % 4) * 90;
    if (!angle) return close();
    if (isEncoding) return;
    setEncoding(true);
    encodePicture(picture.uri, angle).then(finish, (error) => {
      setEncoding(false);
      reportPictureFailure(error);
    });
  }

  useSystemBack(close);
  useTrackShown(EDITING_EVENT, {});

  return (
    <ScreenFrame
      footer={
        <FullWidthButton
          text={cardT('validate')}
          label={TOUCH.CREATE_AD_CONFIRM_PRICE}
          isLoading={isEncoding}
          onPress={confirm}
        />
      }
    >
      <Header hasShadow title={editorT('title')} right={<CloseButton onClose={close} />} />
      <ScrollView contentContainerStyle={styles.content}>
        <TurnedPicture uri={picture.uri} turns={turns} />
        <View style={styles.actions}>
          <ButtonIcon icon={<IconRotatePicture {...ICON} />} text={editorT('actions.rotate')} onPress={rotate} />
          <ButtonIcon
            icon={<IconCameraOutlined {...ICON} />}
            text={editorT('actions.replace')}
            onPress={() => sheet.current?.open()}
          />
          <ButtonIcon icon={<IconTrash {...ICON} />} text={editorT('actions.delete')} onPress={deletion.open} />
        </View>
      </ScrollView>
      <CameraModal ref={sheet} maxPictures={1} onChange={([first]) => first && finish(first)} />
      <BottomSheetDeletePhoto isVisible={deletion.isVisible} onValidate={finish} onClose={deletion.handleClose} />
    </ScreenFrame>
  );
}

/** In a square, the whole picture shows at every angle. */
function TurnedPicture({ uri, turns }: { uri: string; turns: number }) {
  const { width, height } = useWindowDimensions();
  const side = Math.min(width, scale(420), height / 2);
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(`${turns * 90}deg`, TURN_TIMING) }] }));
  return (
    <Animated.View style={turnStyle}>
      <ImageBackground
        source={{ uri }}
        transform={COVER_COPY}
        contentFit="contain"
        style={{ width: side, height: side }}
      />
    </Animated.View>
  );
}

const ButtonIcon = ({ icon, text, onPress }: { icon: ReactNode; text: string; onPress(): void }) => (
  <RipplePressable backgroundRippleColor={BackgroundRippleColor.WHITE} onPress={() => onPress()} style={styles.action}>
    {icon}
    <Text size={16} fontWeight={600} style={styles.actionText}>
      {text}
    </Text>
  </RipplePressable>
);

const ICON = { size: 24, color: COLORS.BLACK };
const { SPACING_8, SPACING_12 } = METRICS;

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', overflow: 'hidden' },
  actions: { ...PAGE_COLUMN, flexDirection: 'row', paddingHorizontal: SPACING_8 },
  action: { flex: 1, alignItems: 'center', gap: SPACING_8, paddingVertical: SPACING_12 },
  actionText: { color: COLORS.BLACK },
});
