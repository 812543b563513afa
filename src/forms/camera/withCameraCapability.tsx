import { useEffect, useRef, type ComponentType } from 'react';
import { isIos } from '@/core/flavour';
import { translate } from '@/i18n/translate';
import type { ImageParams, ImageSource, PickedImage } from '@/platform/pictures/imagePicker';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useModal } from '@/ui/sheet/useModal';
import { checkCameraPermissions } from './checkCameraPermissions';
import { checkGalleryPermissions } from './checkGalleryPermissions';
import { pickImage } from './pickImage';

export interface CameraCapabilityProps {
  /** In place of the whole default, a square of 800 pixels with its data. */
  imageParams?: ImageParams;
  onImageSelected?(image: PickedImage | PickedImage[]): void;
}

const SOURCES = [
  { source: 'library', key: 'gallery', check: checkGalleryPermissions },
  { source: 'camera', key: 'camera', check: checkCameraPermissions },
] as const;

const defaultImageParams = (): ImageParams => ({
  cropping: true,
  width: 800,
  height: 800,
  includeBase64: true,
  enableRotationGesture: true,
  cropperChooseText: translate('profildetailscreen:image.choose'),
  cropperCancelText: translate('profildetailscreen:image.cancel'),
  loadingLabelText: translate('profildetailscreen:image.loading'),
});

/** Makes a picture picker of a pressable: its press offers the library and the camera, and does nothing else. */
export function withCameraCapability<Props extends { onPress?: unknown }>(Pressable: ComponentType<Props>) {
  return function ComponentWithCameraCapability(props: Omit<Props, 'onPress'> & CameraCapabilityProps) {
    const { imageParams, ...pressableProps } = props;
    const { isVisible, open, handleClose } = useModal();
    // A pick takes its time: the picture goes to the handler of the moment it ends.
    const handler = useRef(props.onImageSelected);
    useEffect(() => {
      handler.current = props.onImageSelected;
    });

    async function pick(source: ImageSource) {
      const image = await pickImage(source, imageParams ?? defaultImageParams());
      if (image) handler.current?.(image);
    }

    const items = SOURCES.map(({ source, key, check }) => ({
      text: translate(`profildetailscreen:image.${isIos() ? 'ios' : 'android'}.${key}`),
      action() {
        handleClose();
        check(() => pick(source));
      },
    }));
    const cancel = { text: translate('profildetailscreen:image.cancel'), action: handleClose };

    return (
      <>
        <Pressable {...(pressableProps as unknown as Props)} onPress={open} />
        <BottomSheetActions isVisible={isVisible} onClose={handleClose} items={[...items, cancel]} />
      </>
    );
  };
}
