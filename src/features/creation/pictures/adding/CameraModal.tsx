import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent as useLatestCallback } from '@/core/useEffectEvent';
import type { PictureItem } from '@/domain/classified/model/records/NewClassified';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { checkCameraPermissions } from '@/forms/camera/checkCameraPermissions';
import { checkGalleryPermissions } from '@/forms/camera/checkGalleryPermissions';
import { IconCameraOutlined, IconImage } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { AdCreationModal } from '@/ui/sheet/AdCreationModal';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { useSheets } from '@/ui/sheet/useSheets';
import { CoveringPage } from '../CoveringPage';
import { pickPictures } from '../pictureFiles';
import { PicturesTipsModal, type AdKind } from '../tips/PicturesTipsModal';
import { shouldDisplayTipsCard } from '../tips/pictureTips';
import { TipsCard } from '../tips/TipsCard';
import { Camera } from './Camera';
import { cameraModalT } from './texts';

/** As a limit, 0 is none. */
export const MAX_PICTURES = 0;
const CAMERA_SLIDE = 500;

interface Props extends AdKind {
  maxPictures: number;
  value?: readonly PictureItem[];
  /** The whole list, the new pictures last. */
  onChange(pictures: PictureItem[]): void;
  ref: Ref<SheetHandle>;
}

/** The "Add photos" sheet, with the camera and the tips that it opens. */
export function CameraModal({ maxPictures, value = [], onChange, ref, ...ad }: Props) {
  const isNew = useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__NEW_UPLOADING_XP_2023)?.isUsed;
  const hasTips = !!isNew && shouldDisplayTipsCard(ad.classifiedCategory, ad.classifiedType);
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => sheet.current!, []);
  const sheets = useSheets<'camera' | 'tips'>();
  const camera = sheets.bind('camera');

  // The list may have changed while the files were being resized.
  const add = useLatestCallback((picked: PictureItem[]) => picked.length > 0 && onChange([...value, ...picked]));

  function openLibrary() {
    sheet.current?.close();
    checkGalleryPermissions(() => void pickPictures(maxPictures).then(add));
  }

  function openCamera() {
    sheet.current?.close();
    checkCameraPermissions(() => sheets.open('camera'));
  }

  return (
    <>
      <AdCreationModal ref={sheet} title={cameraModalT('title')}>
        <View style={styles.content}>
          {hasTips && <TipsCard onPress={() => sheets.open('tips')} />}
          <ListItemWithRightAndLeftIcons
            title={cameraModalT('library')}
            titleColor={COLORS.BLACK}
            icon={<IconImage size={24} />}
            label={TOUCH.AD_CREATION_LOAD_PICTURE_FROM_LIBRARY}
            onPress={openLibrary}
          />
          <ListItemWithRightAndLeftIcons
            title={cameraModalT('camera')}
            titleColor={COLORS.BLACK}
            icon={<IconCameraOutlined size={24} />}
            label={TOUCH.AD_CREATION_LOAD_PICTURE_FROM_CAMERA}
            onPress={openCamera}
          />
        </View>
      </AdCreationModal>
      {hasTips && <PicturesTipsModal {...ad} {...sheets.bind('tips')} />}
      <CoveringPage isVisible={camera.isVisible} aria-label={cameraModalT('camera')} duration={CAMERA_SLIDE}>
        <Camera {...{ maxPictures, value, onChange }} onClose={camera.onClose} />
      </CoveringPage>
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: METRICS.SPACING_16 } });
