import { memo } from 'react';
import type { SvgProps } from 'react-native-svg';
import { COLORS } from '../tokens';
import { Canvas } from './Canvas';
import type { LoadDrawing } from './Drawing';
import { useLazyImport } from './useLazyImport';

/** A drawing that takes a square's `size`, or any prop of its canvas. Its name is its test id. */
export const illustration = (name: string, [width, height]: [number, number], load: LoadDrawing) =>
  memo(function Illustration({ size, ...props }: SvgProps & { size?: number }) {
    return (
      <Canvas
        testID={name}
        color={COLORS.BRAND}
        {...props}
        width={props.width ?? size ?? width}
        height={props.height ?? size ?? height}
        drawing={useLazyImport(load)}
      />
    );
  });
