import type { MapOptions } from 'leaflet';
import { useEffect, useImperativeHandle, useInsertionEffect, useLayoutEffect, useRef } from 'react';
import { MapContainer, useMap } from 'react-leaflet';
import type { MapProps } from '../MapProps';
import { Camera, toCoordinate } from './Camera.web';
import { paintGround } from './paintGround.web';

export * as shapes from './leafletShapes.web';

/** As on a phone, a tap is told once it can't be the first of two. */
const DOUBLE_TAP = 250;
const MAX_ZOOM = 18;

/** The little of the library's style sheet that a map without tiles and controls needs: the rest names pictures. */
const STYLES = `
  .leaflet-container { overflow: hidden; isolation: isolate; user-select: none; }
  .leaflet-pane, .leaflet-pane > svg, .leaflet-marker-icon { position: absolute; top: 0; left: 0; }
  .leaflet-pane > svg { pointer-events: none; }
  .leaflet-overlay-pane { z-index: 1; }
  .leaflet-marker-pane { z-index: 2; }
  .leaflet-touch-zoom { touch-action: pan-x pan-y; }
  .leaflet-touch-drag { touch-action: none; }
  .leaflet-grab { cursor: grab; }
`;

const OPTIONS: MapOptions = {
  center: [0, 0],
  zoom: 2,
  minZoom: 2,
  zoomSnap: 0,
  zoomAnimation: false,
  zoomControl: false,
  attributionControl: false,
  trackResize: false,
  boxZoom: false,
  keyboard: false,
  bounceAtZoomLimits: false,
};

export function LeafletMap({ children, ...props }: MapProps) {
  return (
    <MapContainer {...OPTIONS} style={{ position: 'absolute', inset: 0 }}>
      <style href="map" precedence="default">
        {STYLES}
      </style>
      <MapController {...props} />
      {children}
    </MapContainer>
  );
}

function MapController(props: MapProps) {
  const { ref, region, mapPadding, scrollEnabled, zoomEnabled, maxZoomLevel = MAX_ZOOM } = props;
  const map = useMap();
  const camera = useRef<Camera>(null);
  const latestProps = useRef(props);
  useInsertionEffect(() => {
    latestProps.current = props;
  });

  useLayoutEffect(() => {
    const newCamera = new Camera(map, (shownRegion) => latestProps.current.onRegionChangeComplete?.(shownRegion));
    camera.current = newCamera;
    paintGround(map);
    const observer = new ResizeObserver(() => newCamera.showRegionAgain());
    observer.observe(map.getContainer());
    return () => {
      observer.disconnect();
      newCamera.cancelMove();
    };
  }, [map]);

  useLayoutEffect(() => {
    camera.current!.padding = mapPadding;
  }, [mapPadding]);

  useLayoutEffect(() => {
    // A map that can't be panned zooms on its middle, so that its place stays in sight.
    const zoomCentre = scrollEnabled || 'center';
    Object.assign(map.options, { touchZoom: zoomCentre, doubleClickZoom: zoomCentre, scrollWheelZoom: zoomCentre });
    Object.assign(map.options, { maxZoom: maxZoomLevel });
    map.dragging[scrollEnabled ? 'enable' : 'disable']();
    for (const zoom of [map.touchZoom, map.doubleClickZoom, map.scrollWheelZoom]) {
      zoom[zoomEnabled ? 'enable' : 'disable']();
    }

    const listeners = new AbortController();
    const { signal } = listeners;
    const box = map.getContainer();
    // A drag is the map's alone, not that of the sheet around it.
    if (scrollEnabled) box.addEventListener('pointerdown', (event) => event.stopPropagation(), { signal });
    // Within a page the wheel scrolls. A pinch on a track pad comes as the wheel with Ctrl.
    else box.addEventListener('wheel', (event) => event.ctrlKey || event.stopPropagation(), { signal, capture: true });
    return () => listeners.abort();
  }, [map, scrollEnabled, zoomEnabled, maxZoomLevel]);

  const regionKey = JSON.stringify(region);
  useLayoutEffect(() => {
    const { region: currentRegion, initialRegion } = latestProps.current;
    camera.current!.moveTo((currentRegion ?? initialRegion)!, 0);
  }, [regionKey]);

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, duration = 0) => camera.current!.moveTo(target, duration),
    getMapBoundaries: async () => camera.current!.getBoundaries(),
  }));

  useEffect(() => {
    let tap: ReturnType<typeof setTimeout>;
    map.on('click', ({ latlng }) => {
      clearTimeout(tap);
      tap = setTimeout(() => latestProps.current.onPress?.(toCoordinate(latlng)), DOUBLE_TAP);
    });
    map.on('dblclick', () => clearTimeout(tap));
    map.on('drag', () => latestProps.current.onPanDrag?.());
    latestProps.current.onMapReady?.();
    return () => clearTimeout(tap);
  }, [map]);

  return null;
}
