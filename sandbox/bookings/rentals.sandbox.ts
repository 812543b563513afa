import type { Ad } from '@sandbox/ads/Ad';
import { toCurrentAd } from '@sandbox/ads/toCurrentAd';
import { calendarOf, inDays } from '@sandbox/calendars/calendars';
import { rentalOfPath } from '@sandbox/calendars/rentalOfPath';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { findMember } from '@sandbox/members/members';

/** This service's names for the platform's equipment, by category. The number is the rank among all. */
const EQUIPMENT: Record<string, [key: string, name: string, position: number][]> = {
  outdoors: [
    ['garden', 'garden', 3],
    ['swimmingPool', 'swimming pool', 2],
    ['balcony', 'balcony', 4],
  ],
  laundry: [
    ['washingMachine', 'washing machine', 6],
    ['dryer', 'dryer', 7],
  ],
  others: [
    ['freeWifi', 'free wifi', 1],
    ['airConditioning', 'air conditioning', 5],
  ],
};

function detailsOf({ attributes, description, displayDate }: Ad) {
  const { nbSleepingPlaces, nbBedrooms, arrivalTime, departureTime, residenceType, registrationNumber } = attributes;
  const has = (key: string) => Array.isArray(attributes.equipments) && attributes.equipments.includes(key);
  const service = (key: string) => ({ isIncluded: has(key) });
  const groups = Object.entries(EQUIPMENT).map(([category, rows]) => ({
    category,
    equipments: rows.filter(([key]) => has(key)).map(([, name, position]) => ({ name, position })),
  }));
  return {
    description,
    displayDate,
    nbSleepingPlaces,
    nbBedrooms,
    arrivalTime,
    departureTime,
    residenceType,
    registrationNumber,
    animals: { isAllowed: has('petsAllowed') },
    bedding: service('bedding'),
    towels: service('towels'),
    cleaning: service('cleaning'),
    PMRAccess: service('pmrAccess'),
    parking: service('freeParking'),
    equipmentsByCategory: groups.filter(({ equipments }) => equipments.length),
  };
}

function labelsOf(ad: Ad) {
  const hasOffer =
    ad.older?.initialPrice ||
    calendarOf(ad).periods.some(({ last, discountPercentage }) => discountPercentage && last >= inDays(0));
  return [ad.hasSuperHost && 'super host', ad.advantage, ad.urgent && 'urgent', hasOffer && 'special offer'].filter(
    Boolean,
  );
}

export default sandboxModule(({ services }) => {
  services.get('/vacation/public/classifieds/:classifiedId', (c) => {
    const ad = rentalOfPath(c);
    const { uuid, firstName, lastName, picture } = findMember(ad.owner.uuid)!;
    const { latitude, longitude, countryCode } = ad.location ?? {};
    const expansions = c.req.query('expand')?.split(',') ?? [];
    const ifAsked = <Part>(name: string, part: Part) => (expansions.includes(name) ? part : undefined);

    return c.json({
      id: ad.uuid,
      slug: ad.slug,
      title: ad.title,
      status: ad.isBlockedUntilMessagesAnswered ? 'paused' : ad.publicationStatus.type,
      url: toCurrentAd(ad).url,
      coverPhoto: ad.photos.at(0),
      labels: labelsOf(ad),
      hasOnlinePayment: !!ad.secureBookingActivated,
      photos: ifAsked('photos', ad.photos),
      details: ifAsked('details', detailsOf(ad)),
      location: ifAsked('location', {
        city: ad.city,
        zip: ad.zip,
        alpha2CountryCode: countryCode,
        latitude,
        longitude,
      }),
      owner: {
        id: uuid,
        firstName,
        fullName: `${firstName} ${lastName}`,
        details: ifAsked('ownerDetails', { avatarUrl: picture }),
      },
    });
  });
});
