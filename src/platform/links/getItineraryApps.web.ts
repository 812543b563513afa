import appleMaps from 'react-native-map-link/lib/images/apple-maps.png';
import googleMaps from 'react-native-map-link/lib/images/google-maps.png';
import waze from 'react-native-map-link/lib/images/waze.png';
import { playedPhone } from '../playedPhone';
import type * as phone from './getItineraryApps';
import { openWindow } from './openWindow.web';

const APPS = [
  { id: 'apple-maps', name: 'Apple Maps', icon: appleMaps, address: 'https://maps.apple.com/?ll=' },
  {
    id: 'google-maps',
    name: 'Google Maps',
    icon: googleMaps,
    address: 'https://www.google.com/maps/search/?api=1&query=',
  },
  { id: 'waze', name: 'Waze', icon: waze, address: 'https://waze.com/ul?navigate=yes&ll=' },
];

/** The played iPhone has its own maps, and those among its `installedApps`. */
export const getItineraryApps: typeof phone.getItineraryApps = async ({ latitude, longitude }) =>
  APPS.filter(({ id }) => id === 'apple-maps' || playedPhone().installedApps?.includes(id)).map(
    ({ name, icon, address }) => ({
      name,
      icon,
      open: async () => openWindow({ by: 'system', url: `${address}${latitude},${longitude}` }),
    }),
  );
