import { memo } from 'react';
import { Canvas } from './Canvas';
import type { LoadDrawing } from './Drawing';
import { useLazyImport } from './useLazyImport';

/** A square drawing that takes a size and nothing else. Its name is its test id. */
export const mascot = (name: string, defaultSize: number, load: LoadDrawing) =>
  memo(function Mascot({ size = defaultSize }: { size?: number }) {
    return <Canvas testID={name} width={size} height={size} drawing={useLazyImport(load)} />;
  });
