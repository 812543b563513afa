import { getApps } from 'react-native-map-link';
import type { Coordinate } from '../position/Coordinate';

export interface ItineraryApp {
  name: string;
  /** A packaged picture. */
  icon: number;
  open(): Promise<unknown>;
}

/** The itinerary applications of an iPhone, each ready to open on the place. */
export async function getItineraryApps(place: Coordinate & { title: string }): Promise<ItineraryApp[]> {
  const apps = await getApps({
    ...place,
    appsWhiteList: ['google-maps', 'waze', 'apple-maps'],
    // Google would otherwise search for the title, which is often only a town.
    googleForceLatLon: true,
  });
  // They come in the order in which the system answered.
  return apps.sort((one, other) => one.name.localeCompare(other.name));
}
