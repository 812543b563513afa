/*
 * Gives one place, Lyon, in the shape of either location provider, so that tests differ in the raw
 * type, and for `qvl` in the id, alone.
 */
import type { GoogleLocationValue, QvlLocationValue } from '@/domain/location/model/LocationValue';

const coordinate = { latitude: 45.7, longitude: 4.8 };
const lyon = { name: 'Lyon', infos: 'Rhône, France', radius: 3, coordinate };

export const qvlPlace = (type = 'city', id = '1003'): QvlLocationValue => ({
  ...lyon,
  id,
  provider: 'qvl',
  rawInfos: { ...coordinate, type, address: { country: 'France', postCode: '69006' } },
});

export const googlePlace = (...types: string[]): GoogleLocationValue => ({
  ...lyon,
  id: 'ChIJabc',
  provider: 'google',
  rawInfos: { place_id: 'ChIJabc', types },
});
