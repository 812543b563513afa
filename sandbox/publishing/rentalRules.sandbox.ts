/*
 * Answers the questions of the rental forms: whether a registration number is needed, which city a
 * postcode stands for, and how a long-term rental is let. The first two only compute from the
 * request, while the last writes into the member's own ad.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { isDay } from '@sandbox/kit/isDay';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { ownAd } from './ownAd';

const CONTRACT_TYPES = ['furnished_lease', 'unfurnished_lease', 'mobility_lease', 'sublease', 'other'];

/**
 * Takes 75 and exactly three digits: `75011` passes, `7501` and a missing postcode don't.
 */
const isInParis = (zip = '') => /^75\d{3}$/.test(zip);

export default sandboxModule(({ api, services }) => {
  services.get('/vacation/public/registration_number_policy', (c) => {
    signedIn(c);
    const { city, postalCode, countryCode } = c.req.query();
    const isRequired = countryCode === 'FR' && (city === 'Paris' || isInParis(postalCode));
    return c.json({ policy: isRequired ? 'required' : 'optional' });
  });

  api.get('/v2/dictionary/rental_registration_zip/:zip', (c) => {
    signedIn(c, 'ApiError');
    return c.json({ value: isInParis(c.req.param('zip')) ? 'Paris' : '' });
  });

  services.patch('/long-term-rentals/public/classifieds/:uuid/rental_details', async (c) => {
    const owner = signedIn(c);
    const body = await bodyOf<{ contractType: string; availabilityDate: string }>(c);
    const { category, attributes } = ownAd(c.req.param('uuid'), owner);
    // A field left out keeps the ad's value, so one can be changed alone once both are set. A
    // `null` isn't replaced, and is refused as a contract type.
    const { contractType = attributes.rentalContractType, availabilityDate = attributes.rentalAvailabilityDate } = body;

    if (category !== 'realestate__rent') throw problem(422, 'Cette annonce n’est pas une location.');
    if (!CONTRACT_TYPES.includes(`${contractType}`)) throw problem(422, 'Ce type de contrat n’existe pas.');
    if (!isDay(availabilityDate)) throw problem(422, 'La date de disponibilité n’est pas valide.');
    // Comes after all the checks, so a refused request changes nothing. `attributes` is the stored
    // ad's own object.
    Object.assign(attributes, { rentalContractType: contractType, rentalAvailabilityDate: availabilityDate });
    return c.body(null, 204);
  });
});
