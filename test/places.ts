import type { GooglePlace } from '@/domain/location/model/Google';
import type { GoogleLocationValue, QvlLocationValue } from '@/domain/location/model/LocationValue';
import type { PlaceInfos } from '@/domain/location/model/PlaceInfos';

const coordinate = { latitude: 45.77, longitude: 4.85 };

/** A city of the platform's geocoder, 8 km in radius, that needs no further request unless `infos` make it an area. */
export const qvlPlace = (name: string, infos: Partial<PlaceInfos> = {}): QvlLocationValue => ({
  id: String(infos.osmId ?? name),
  name,
  infos: 'France',
  provider: 'qvl',
  radius: 8,
  coordinate,
  rawInfos: { ...coordinate, osmType: 'node', type: 'city', ...infos },
});

export const googlePlace = (name: string, rawInfos?: GooglePlace): GoogleLocationValue => ({
  ...qvlPlace(name),
  provider: 'google',
  rawInfos,
});
