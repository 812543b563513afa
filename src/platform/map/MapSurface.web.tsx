import { createContext, useEffect, useState } from 'react';
import type { MapProps } from './MapProps';
import type * as phone from './MapSurface';

type Kit = typeof import('./leaflet/LeafletMap.web');

const RETRY_DELAY = 3000;

let loadedKit: Kit | undefined;

/** Shapes are only drawn inside a map, so after the library has come. */
export const MapKitContext = createContext<Kit | undefined>(undefined);

export const MapSurface: typeof phone.MapSurface = function MapSurface(props: MapProps) {
  const [kit, setKit] = useState(loadedKit);

  useEffect(() => {
    if (kit) return;
    let retry: ReturnType<typeof setTimeout>;
    let isShown = true;
    async function load() {
      try {
        setKit((loadedKit = await import('./leaflet/LeafletMap.web')));
      } catch {
        if (isShown) retry = setTimeout(load, RETRY_DELAY);
      }
    }
    void load();
    return () => {
      isShown = false;
      clearTimeout(retry);
    };
  }, [kit]);

  return <MapKitContext value={kit}>{kit && <kit.LeafletMap {...props} />}</MapKitContext>;
};
