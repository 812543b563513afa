import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import { toPlatformMember } from '../members/toPlatformMember';
import type { Ad } from './Ad';
import { toCurrentAd } from './toCurrentAd';

/** The attributes that the older form also lists, ready to be shown. */
const extraFields = [
  { attribute: 'nbPieces', id: 'nb_pieces', label: 'Pièces', unit: '' },
  { attribute: 'nbSquareMeters', id: 'nb_square_meters', label: 'Surface', unit: ' m²' },
  { attribute: 'nbKilometers', id: 'nb_kilometers', label: 'Kilométrage', unit: ' km' },
  { attribute: 'yearOfCirculation', id: 'year_of_circulation', label: 'Mise en circulation', unit: '' },
  { attribute: 'nbChildren', id: 'nb_children', label: 'Enfants', unit: '' },
  { attribute: 'nbTickets', id: 'nb_tickets', label: 'Places', unit: '' },
  { attribute: 'size', id: 'size', label: 'Taille', unit: '' },
];

const extraFieldsOf = ({ attributes }: Ad) =>
  extraFields.flatMap(({ attribute, id, label, unit }) => {
    const value = attributes[attribute];
    return value == null ? [] : { id, label, value, value_text: `${value}${unit}` };
  });

const seconds = (date: string) => Math.floor(Date.parse(date) / 1000);

/** The form of the lists, and of an ad asked for by its slug. */
export function toOlderAd(ad: Ad, viewer?: Member) {
  // Here `status` would be a text to show on the card, not the state: it is left out.
  const { photos, location, ownerType, tenantPack, status: _status, ...shared } = toCurrentAd(ad, viewer);
  const owner = findMember(ad.owner.uuid);
  return {
    ...shared,
    owner: owner && toPlatformMember(owner),
    owner_type: ownerType.toUpperCase(),
    displayDate: seconds(ad.displayDate),
    tenantPack: tenantPack && { startDate: seconds(tenantPack.startDate), endDate: seconds(tenantPack.endDate) },
    images: photos.map((original, id) => ({ id, original, thumb: original, mini: original })),
    nbImages: photos.length,
    address: location?.address,
    latitude: location?.latitude,
    longitude: location?.longitude,
    country: location?.countryCode,
    priceCurrency: ad.currency,
    // A stay costs more or less with the season.
    isFixedPrice: ad.attributes.defaultPrice === undefined,
    rentalCharge: ad.attributes.rentalCharge,
    extraFields: extraFieldsOf(ad),
  };
}
