import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEffectEvent } from '@/core/useEffectEvent';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { Viewfinder, type Facing, type ViewfinderHandle } from '@/platform/pictures/Viewfinder';
import { IconCheck, IconCross, IconSnap, IconSwap } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { Header } from '@/ui/header/Header';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useModal } from '@/ui/sheet/useModal';
import { useSystemBack } from '../CoveringPage';
import { pictureAt } from '../pictureAt';
import { pickPictures, PICTURE_QUALITY, PICTURE_SIDE, reportPictureFailure } from '../pictureFiles';
import { CameraButton } from './CameraButton';
import { LatestPhoto } from './LatestPhoto';
import { cameraT } from './texts';
import { Thumbnails } from './Thumbnails';
import { useUnconfirmedPictures } from './useUnconfirmedPictures';

interface Props {
  /** 0 is no limit. */
  maxPictures: number;
  value: readonly PictureItem[];
  /** The whole list, with those of `value` that the member kept. */
  onChange(pictures: PictureItem[]): void;
  onClose(): void;
}

export function Camera({ maxPictures, value, onChange, onClose }: Props) {
  const unconfirmed = useUnconfirmedPictures(value, maxPictures);
  const viewfinder = useRef<ViewfinderHandle>(null);
  const [facing, setFacing] = useState<Facing>('back');
  const [isReady, setReady] = useState(false);
  const [isValidated, setValidated] = useState(false);
  const leaveSheet = useModal();
  const { bottom } = useSafeAreaInsets();

  async function capture() {
    if (!isReady || !viewfinder.current) return [];
    try {
      return [pictureAt(await viewfinder.current.capture({ width: PICTURE_SIDE, quality: PICTURE_QUALITY }))];
    } catch (error) {
      reportPictureFailure(error);
      return [];
    }
  }

  const pick = () => pickPictures(maxPictures && Math.max(1, maxPictures - value.length));

  // A phone takes a second over a photo: a confirmation right after the shutter waits for it.
  const isDone = isValidated && !unconfirmed.isAwaiting;
  const handBack = useEffectEvent(() => {
    onChange([...unconfirmed.pictures]);
    onClose();
  });
  useEffect(() => {
    if (isDone) handBack();
  }, [isDone]);

  function leave() {
    setValidated(false);
    leaveSheet.handleClose();
    onClose();
  }

  const close = unconfirmed.hasChanged ? leaveSheet.open : leave;
  useSystemBack(close);

  return (
    <View style={styles.camera}>
      <FocusedStatusBar hidden />
      <Header
        style={styles.header}
        left={
          <CameraButton name="close" label={TOUCH.AD_CREATION_CAMERA_CLOSE} onPress={close}>
            <IconCross size={20} color={COLORS.WHITE} />
          </CameraButton>
        }
        right={
          <CameraButton
            name="validate"
            label={TOUCH.AD_CREATION_CAMERA_VALIDATE_PICTURES}
            onPress={() => setValidated(true)}
          >
            {unconfirmed.pictures.length > 0 && <IconCheck size={24} color={COLORS.WHITE} />}
          </CameraButton>
        }
      />
      <View style={styles.preview}>
        <Viewfinder ref={viewfinder} facing={facing} onReady={() => setReady(true)} onFailure={reportPictureFailure} />
        {unconfirmed.showsLimit && (
          <Text role="alert" fontWeight={600} style={styles.limit}>
            {cameraT('maxPhotoTaken', { count: maxPictures })}
          </Text>
        )}
        <Thumbnails pictures={unconfirmed.pictures} onRemove={unconfirmed.remove} />
      </View>
      <View style={[styles.bar, { marginBottom: bottom }]}>
        <CameraButton
          name="library"
          label={TOUCH.AD_CREATION_CAMERA_OPEN_LIBRARY}
          onPress={() => unconfirmed.add(pick)}
        >
          <LatestPhoto />
        </CameraButton>
        <CameraButton
          name="shutter"
          label={TOUCH.AD_CREATION_CAMERA_TAKE_PICTURE}
          onPress={() => unconfirmed.add(capture)}
        >
          <IconSnap color={unconfirmed.isFull ? COLORS.WHITE_OPACITY : COLORS.WHITE} />
        </CameraButton>
        <CameraButton
          name="swap"
          label={TOUCH.AD_CREATION_CAMERA_SWITCH_CAMERA}
          onPress={() => setFacing(facing === 'back' ? 'front' : 'back')}
        >
          <IconSwap size={28} color={COLORS.WHITE} />
        </CameraButton>
      </View>
      <NoticeSheet
        isVisible={leaveSheet.isVisible}
        onClose={leaveSheet.handleClose}
        title={cameraT('leaveTitle')}
        text={cameraT('leaveDescription')}
        buttons={[
          { text: cameraT('leaveConfirmButton'), onPress: leave },
          { text: cameraT('leaveCancelButton'), type: 'secondary', onPress: leaveSheet.handleClose },
        ]}
      />
    </View>
  );
}

const { SPACING_12, SPACING_16, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  camera: { flex: 1, backgroundColor: COLORS.BLACK },
  header: { backgroundColor: COLORS.BLACK },
  preview: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  limit: {
    margin: SPACING_24,
    paddingVertical: SPACING_12,
    paddingHorizontal: SPACING_16,
    overflow: 'hidden',
    borderRadius: 8,
    textAlign: 'center',
    color: COLORS.WHITE,
    backgroundColor: COLORS.BLACK_OPACITY_70,
  },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: SPACING_24 },
});
