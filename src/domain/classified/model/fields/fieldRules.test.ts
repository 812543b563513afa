/*
 * Checks two rules of the ad form against tables of cases: which fields must be filled in, and
 * when publishing costs money. The required-field rule is a plain function of field, category and
 * type. The payment rule also depends on a feature flag, so its cases each start a store and set
 * the flag there before asking.
 */
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { startStore } from '@test/startStore';
import { hasPayment } from './hasPayment';
import { isRequired } from './isRequired';

// Most fields appear in a pair of rows that differ in one input, which shows what the answer
// hinges on. The row with an undefined category turns even the optional description into a
// required field.
test.each([
  ['price', 'home__diy', 'offering', true],
  ['price', 'home__diy', 'give', false],
  ['price', 'job__internship', 'offering', false],
  ['price', 'realestate__sale__new', 'offering', false],
  ['nbKilometers', 'vehicles__cars', 'looking_for', true],
  ['nbKilometers', 'vehicles__classic', 'offering', false],
  ['yearOfCirculation', 'vehicles__cars', 'offering', true],
  ['yearOfCirculation', 'vehicles__cars', 'looking_for', false],
  ['yearOfCirculation', 'vehicles__classic', 'offering', false],
  ['equipments', 'vacations__guest_rooms', 'offering', true],
  ['equipments', 'realestate__rent', 'offering', false],
  ['nbSquareMeters', 'realestate__rent', 'offering', true],
  ['nbSquareMeters', 'realestate__rent', 'exchange', false],
  ['description', 'home__diy', 'offering', false],
  ['description', undefined, 'offering', true],
  ['location', 'home__diy', 'give', true],
] as const)('%s in %s, %s: required is %s', (field, category, type, required) => {
  expect(isRequired(field, category, type)).toBe(required);
});

const job = { ownerType: 'PRO', category: 'job__full_time' } as const;
/**
 * Two entries of one type, 1 and 0, add up to 1. A count that kept just the last entry would find
 * nothing left.
 */
const stock = (type: string) => ({
  items: [
    { type, total: 1 },
    { type, total: 0 },
  ],
});

// The first row is subscribed and still pays, since a subscription does not cover jobs. The agency
// rows have `isPro` and no `ownerType`, the job rows the reverse: either one marks a professional.
test.each([
  ['a job without options', job, true, true, undefined, true],
  ['a job with other options only', job, true, false, stock('booster'), true],
  ['a job that was paid for', job, true, false, stock('unit_job_ad'), false],
  ['a job while jobs are free', job, false, false, undefined, false],
  ['an individual’s job', { ...job, ownerType: 'INDIVIDUAL' }, true, false, undefined, false],
  ['an agency’s sale', { isPro: true, category: 'realestate__sale' }, false, false, undefined, true],
  ['a subscriber’s sale', { isPro: true, category: 'realestate__sale' }, true, true, undefined, false],
  ['a new-build programme', { isPro: true, category: 'realestate__sale__new' }, false, false, undefined, false],
  ['an individual’s sale', { category: 'realestate__sale' }, false, false, undefined, false],
] as const)('the cost of publishing %s', (_name, ad, areJobsPaid, isSubscribed, options, isPaid) => {
  const featureId = NewFeaturesEnum.PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY;
  // `hasPayment` takes no flag as an argument and looks it up itself, so the value has to be set
  // before the call.
  startStore().store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: areJobsPaid }));
  expect(hasPayment(ad, isSubscribed, options)).toBe(isPaid);
});
