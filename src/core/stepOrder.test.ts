import { stepOrder } from './stepOrder';

const steps = stepOrder<string>(['start', 'tenants', 'guarantee']);

test.each([
  ['start', undefined, 'tenants', 2, true],
  ['tenants', 'start', 'guarantee', 1, false],
  ['guarantee', 'tenants', undefined, 0, false],
  ['unknown', undefined, undefined, 3, false],
])('%s lies between %s and %s', (name, ...place) => {
  expect([steps.previous(name), steps.next(name), steps.remaining(name), steps.isDone(name, 'tenants')]).toEqual(place);
});
