import { memo } from 'react';
import { Canvas } from './Canvas';
import drawing from './drawings/IconMibbleLocationLoveMarker';

/** Never late: a phone's map takes one picture of its marker. `size` is only the canvas; the marker fills 32 points. */
export const IconMibbleLocationLoveMarker = memo(function IconMibbleLocationLoveMarker({
  size = 32,
}: {
  size?: number;
}) {
  return <Canvas testID="IconMibbleLocationLoveMarker" width={size} height={size} drawing={drawing} />;
});
