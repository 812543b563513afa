import { PixelRatio } from 'react-native';
import { imageSizeStep } from './imageSizeStep';

/** The width to ask the image service for, in device pixels, of a picture drawn `width` points wide. */
export const useResizeMax = ({ width }: { width?: number }) =>
  width ? imageSizeStep(PixelRatio.getPixelSizeForLayoutSize(width)) : undefined;
