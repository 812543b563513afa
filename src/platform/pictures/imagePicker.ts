import CropPicker, { type Options } from 'react-native-image-crop-picker';

export type ImageSource = 'library' | 'camera';

export interface ImageParams {
  /** The member frames the picture, which comes out `width` by `height` pixels. */
  cropping?: boolean;
  width?: number;
  height?: number;
  cropperCircleOverlay?: boolean;
  enableRotationGesture?: boolean;
  cropperChooseText?: string;
  cropperCancelText?: string;
  loadingLabelText?: string;
  /** A larger picture is scaled down to fit. */
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
  /** From 0 to 1. Without it Android takes 1, whose files are three times those of an iPhone. */
  compressImageQuality?: number;
  includeBase64?: boolean;
  useFrontCamera?: boolean;
  /** The library then gives a list, of at most `maxFiles` unless that is 0. */
  multiple?: boolean;
  maxFiles?: number;
}

export interface PickedImage {
  /** A whole address, with its scheme. */
  path: string;
  mime: string;
  width: number;
  height: number;
  /** In bytes. */
  size: number;
  filename?: string;
  /** With `includeBase64`. */
  data?: string | null;
}

// The most that Android's picker accepts. It takes 0 for a single picture, and no value for 5.
const MAX_FILES = 100;

/** An iPhone gives a bare path. */
const withScheme = (image: PickedImage) =>
  image.path.startsWith('/') ? { ...image, path: `file://${image.path}` } : image;

export const imagePicker = {
  /** Gives nothing when the member leaves without a picture, and throws on any other failure. */
  async open(source: ImageSource, params: ImageParams): Promise<PickedImage | PickedImage[] | undefined> {
    const maxFiles = params.maxFiles || MAX_FILES;
    // Unless told otherwise, it offers videos too, and an iPhone gives its small photos as HEIC, which few can show.
    const options: Options = { ...params, mediaType: 'photo', forceJpg: true, maxFiles };
    try {
      const picked: PickedImage | PickedImage[] = await (source === 'camera'
        ? CropPicker.openCamera(options)
        : CropPicker.openPicker(options));
      // Where an older Android has no picker of photos, its file chooser knows no limit.
      return Array.isArray(picked) ? picked.slice(0, maxFiles).map(withScheme) : withScheme(picked);
    } catch (error) {
      if ((error as { code?: string }).code === 'E_PICKER_CANCELLED') return undefined;
      throw error;
    }
  },
};
