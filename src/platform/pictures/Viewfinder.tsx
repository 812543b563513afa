import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { resizeToJpeg } from './resizeToJpeg';

export type Facing = 'back' | 'front';

export interface ViewfinderHandle {
  /** Gives the address of a JPEG, or throws. The quality goes from 0 to 1. */
  capture(options: { width: number; quality: number }): Promise<string>;
}

interface Props {
  facing: Facing;
  /** No picture can be taken before it. */
  onReady(): void;
  onFailure(error: Error): void;
  ref: Ref<ViewfinderHandle>;
}

/** What the camera sees, filling its parent. Whoever draws it has the permission already. */
export function Viewfinder({ facing, onReady, onFailure, ref }: Props) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async capture({ width, quality }) {
      const { uri } = await camera.current!.takePictureAsync({ quality });
      return resizeToJpeg(uri, { maxWidth: width, quality });
    },
  }));

  return (
    <CameraView
      ref={camera}
      mute
      mode="picture"
      facing={facing}
      // Otherwise an iPhone whose rotation is locked lays every landscape photo on its side.
      responsiveOrientationWhenOrientationLocked
      onCameraReady={onReady}
      onMountError={({ message }) => onFailure(new Error(message))}
      style={StyleSheet.absoluteFill}
    />
  );
}
