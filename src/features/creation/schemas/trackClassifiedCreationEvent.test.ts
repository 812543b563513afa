/*
 * Pins down the name and the properties of the event sent for a step and phase. Each table row
 * gives an ad, which `track` lays over a small base ad, and the event expected; the properties
 * common to all rows are added in the test body. A second test covers the two cases in which
 * nothing is sent.
 */
import { logger } from '@/core/logger';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { trackClassifiedCreationEvent } from './trackClassifiedCreationEvent';

// Jest moves this call above the imports, so the code under test gets the mocked function as well.
jest.mock('@/tracking/trackQvlEvent');
// The rows compare the whole list of calls, so one left over from the row before would fail the
// next.
beforeEach(() => jest.clearAllMocks());

/**
 * Two of the three have an error, hence the 2 expected for `nb_pictures_in_error`. `n_photos`
 * stays 0 because it is counted from the ad's own photos.
 */
const pictures = { one: { error: 'Trop lourde' }, two: {}, three: { error: 'Trop lourde' } };
/**
 * The row's ad is spread last and so can override the base, even with `type: undefined`, as the
 * last test does.
 */
const track = (step: string, phase: 'viewed' | 'filled', ad: NewClassified) =>
  trackClassifiedCreationEvent(step, phase, {
    classified: { category: 'animals', type: 'offering', zip: '69006', ...ad },
    editionType: 'update',
    pictures,
  });

/**
 * The same address serves every provider, so the rows show what is left out: 'Rhône' is expected
 * as a department for type 'administrative' but not for 'city', and 'local' yields no place at
 * all, not even the zip.
 */
const at = (provider: string, type?: string) => ({
  location: {
    provider,
    coordinate: {},
    rawInfos: { type, address: { country: 'France', name: 'Rhône' } },
  } as LocationValue,
});
const placed = 'location and visibility filled';
const none = { ad_exclusivity: 'none' };

// prettier-ignore
test.each<[string, 'viewed' | 'filled', NewClassified, string, object]>([
  ['adDetails', 'viewed', { title: 'Chaton' }, 'title photos description viewed', {}],
  ['adDetails', 'filled', { title: 'Chaton', description: 'Sevré', price: { price: '12.50', currency: 'EUR' } }, 'title photos description filled',
    { ad_title: 'Chaton', n_photos: 0, nb_pictures_in_error: 2, ad_price: 12.5, ad_is_description_filled: true, ad_description_length: 5 }],
  ['adComplementaryVisibility', 'filled', { ...at('google'), visibility: 'PUBLIC' }, placed, { ...none, ad_visibility: 'members', ad_zip: '69006' }],
  ['adComplementaryVisibility', 'filled', at('qvl', 'administrative'), placed, { ...none, ad_country: 'France', ad_department: 'Rhône', ad_zip: '69006' }],
  ['adComplementaryVisibility', 'filled', at('qvl', 'city'), placed, { ...none, ad_country: 'France', ad_zip: '69006' }],
  ['adComplementaryVisibility', 'filled', { ...at('local'), advantage: 'discount' }, placed, { ad_exclusivity: 'discount' }],
  ['adContactDetails', 'viewed', { isSmsNotificationEnabled: false }, 'phone number viewed', { has_sms_notification_enabled: false }],
  ['adOverview', 'filled', { ...at('google'), phoneNumber: '+33639981234' }, 'summary filled',
    { ...none, n_photos: 0, nb_pictures_in_error: 2, ad_is_phone_number_filled: true, ad_is_description_filled: false }],
])('%s %s, with %j', (step, phase, ad, name, own) => {
  track(step, phase, ad);
  const common = { ad_category: 'animals', ad_type: 'offering', type_edition: 'update' };
  // `toEqual` ignores properties that are undefined, so a row needn't list the facts its ad has no
  // value for.
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([[`ad creation - ${name}`, { ...common, ...own }]]);
});

test('the preview sends nothing, and an ad without a type is only logged', () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  track('adPreview', 'viewed', {});
  track('adDetails', 'viewed', { type: undefined });
  // One call, not two: the preview ends quietly at the event lookup, and only the missing type is
  // logged.
  expect(logged).toHaveBeenCalledTimes(1);
  expect(trackQvlEvent).not.toHaveBeenCalled();
});
