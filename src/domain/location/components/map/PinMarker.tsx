import type { MarkerProps } from '@/platform/map/MapProps';
import { Marker } from '@/platform/map/mapShapes';
import { IconLocationPinQVL } from '@/theme/icons/icons';

const PIN = <IconLocationPinQVL size={60} />;

/** The product's pin, with its point on the coordinate: a chosen place, a professional. */
export function PinMarker(props: Omit<MarkerProps, 'children'>) {
  return (
    <Marker identifier="pin" {...props}>
      {PIN}
    </Marker>
  );
}
