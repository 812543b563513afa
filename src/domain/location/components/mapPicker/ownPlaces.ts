import { useState } from 'react';
import { coordinatesOf } from '@/core/coordinatesOf';
import type { User } from '@/core/member/User';
import { UserHelper } from '@/core/member/UserHelper';
import type { LocalLocationValue, LocationProvider, LocationValue } from '../../model/LocationValue';

const SHOWN_RECENTS = 3;

/** The caller of the picker keeps them. */
export interface RecentLocations {
  /** Newest first. */
  list: readonly LocationValue[];
  /** Told of each pick in the list, in the context OTHER alone. */
  onSave?(location: LocationValue): void;
  onDelete(location: LocationValue): void;
}

export function homeLocationOf(member?: Partial<User>): LocalLocationValue | undefined {
  const name = UserHelper.getFormattedUserAddress(member);
  const { latitude, longitude } = coordinatesOf(member ?? {});
  if (!latitude || !longitude || !name) return;
  const { fullAddress, city, country, street, zip } = member ?? {};
  return {
    id: '',
    name,
    infos: '',
    provider: 'local',
    radius: 0,
    coordinate: { latitude, longitude },
    rawInfos: { address: { name: fullAddress, city, countryCode: country, street, postCode: zip } },
  };
}

/** The first few of this provider. Typing narrows them; the text found at first doesn't, and a new list undoes it. */
export function useShownRecents(list: RecentLocations['list'] | undefined, text: string, provider?: LocationProvider) {
  const [seen, setSeen] = useState({ list, text, filter: '' });
  if (seen.list !== list || seen.text !== text) setSeen({ list, text, filter: seen.list === list ? text : '' });

  return (list ?? [])
    .filter((location) => (!provider || location.provider === provider) && location.name.includes(seen.filter))
    .slice(0, SHOWN_RECENTS);
}
