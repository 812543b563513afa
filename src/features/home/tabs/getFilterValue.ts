import { capitalizeWords } from '@/core/capitalizeWords';
import {
  getAddressPartFromGoogleLocation as partOf,
  type LocationSelection,
  type LocationValue,
} from '@/domain/location/model/LocationValue';
import { displayFilterValue } from '@/domain/search/model/filters/displayFilterValue';
import { locationFilterT as t } from './texts';

function formatLocationName(place: LocationValue) {
  if (place.provider === 'qvl') return place.rawInfos?.address?.city ?? place.name;
  if (place.provider !== 'google' || !place.rawInfos?.types?.includes('postal_code')) return place.name;
  const [locality, postalCode] = [partOf(place, 'locality'), partOf(place, 'postal_code')];
  return locality && postalCode ? `${locality} (${postalCode})` : (postalCode ?? place.name);
}

/** "Lyon - 10 km", or nothing for a place without a name. */
export function getFilterValue(selection?: LocationSelection) {
  const name =
    selection && displayFilterValue('location', capitalizeWords(formatLocationName(selection.locationValue)));
  if (!name) return undefined;
  return selection.radius ? `${name} - ${t('km', { value: selection.radius })}` : name;
}
