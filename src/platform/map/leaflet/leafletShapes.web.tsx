import { divIcon, type PathOptions } from 'leaflet';
import { useMemo, useState, type CSSProperties } from 'react';
import { createPortal } from 'react-dom';
import { GeoJSON, Circle as LeafletCircle, Marker as LeafletMarker } from 'react-leaflet';
import { DEFAULT_ANCHOR, type CircleProps, type MarkerProps, type OutlineProps, type Paint } from '../MapProps';
import { toLatLng } from './Camera.web';

/** The library stacks markers by their height on the screen, in pixels: one step of ours outweighs that. */
const STACKING_STEP = 10_000;

const MARKER_STYLE: CSSProperties = {
  position: 'absolute',
  display: 'flex',
  width: 'max-content',
  padding: 0,
  border: 0,
};

export function Marker(props: MarkerProps) {
  const { coordinate, identifier, anchor = DEFAULT_ANCHOR, zIndex = 0, 'aria-label': label, onPress, children } = props;
  const [markerElement] = useState(() => document.createElement('div'));
  const icon = useMemo(() => divIcon({ html: markerElement, className: '', iconSize: [0, 0] }), [markerElement]);
  const Holder = onPress ? 'button' : 'div';
  const translate = `${-100 * anchor.x}% ${-100 * anchor.y}%`;

  return (
    <>
      <LeafletMarker
        position={toLatLng(coordinate)}
        icon={icon}
        keyboard={false}
        autoPanOnFocus={false}
        zIndexOffset={zIndex * STACKING_STEP}
        eventHandlers={{ click: () => onPress?.() }}
      />
      {createPortal(
        <Holder
          data-testid={identifier}
          role={label && !onPress ? 'img' : undefined}
          aria-label={label}
          style={{ ...MARKER_STYLE, translate, background: 'none', cursor: onPress && 'pointer' }}
        >
          {children}
        </Holder>,
        markerElement,
      )}
    </>
  );
}

const toPathOptions = ({ fillColor, strokeColor, strokeWidth }: Paint): PathOptions => ({
  fillColor,
  fillOpacity: 1,
  color: strokeColor,
  weight: strokeWidth,
});

export const Circle = ({ center, radius, ...paint }: CircleProps) => (
  <LeafletCircle
    className="map-circle"
    center={toLatLng(center)}
    radius={radius}
    interactive={false}
    pathOptions={toPathOptions(paint)}
  />
);

export function Outline({ geometry, ...paint }: OutlineProps) {
  // The layer reads its data once.
  const key = useMemo(() => JSON.stringify(geometry), [geometry]);
  return (
    <GeoJSON
      key={key}
      data={geometry}
      interactive={false}
      style={{ ...toPathOptions(paint), className: 'map-outline' }}
    />
  );
}
