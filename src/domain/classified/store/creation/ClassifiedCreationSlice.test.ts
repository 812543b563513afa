import type { UnknownAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { translate } from '@/i18n/translate';
import { computeError } from '../../model/violations/computeError';
import { ClassifiedCreationSelectors, ClassifiedCreationSlice } from './ClassifiedCreationSlice';

const { actions, reducer, getInitialState } = ClassifiedCreationSlice;

const after = (...steps: UnknownAction[]) => steps.reduce(reducer, getInitialState());
const refusing = (...fields: string[]) =>
  actions.getClassifiedError({ error: { violations: fields.map((propertyPath) => ({ propertyPath, title: 'x' })) } });

const NOT_BLANK = '183ad2de-533d-4796-a439-6d3c3852b549';
const BAD_PHONE = 'ca23f4ca-38f4-4325-9bcc-eb570a4abe7f';

test.each([
  ['urn:uuid:5e7e329a-0a84-4e3c-8079-0874beb558e4', 'PERIOD_NO_MORE_AVAILABLE'],
  ['urn:uuid:494897dd-36f8-4d31-8923-71a8d5f3000d', 'TOO_LONG_ERROR'],
  [`anything-${NOT_BLANK}-more`, 'NOT_BLANK_ERROR'],
  [NOT_BLANK, undefined],
  [`urn:uuid:${NOT_BLANK.toUpperCase()}`, undefined],
  [undefined, undefined],
])('the violation type %s is %s', (type, code) => {
  expect(computeError(type)).toBe(code);
});

test.each<[string, Problem | undefined, object]>([
  [
    'its title, under the end of its path',
    { violations: [{ propertyPath: 'location.placeId', type: `urn:uuid:${NOT_BLANK}`, title: 'x' }] },
    { placeId: 'x' },
  ],
  [
    'our own text for its code, the later of two',
    {
      violations: [
        { propertyPath: 'phoneNumber', title: 'x' },
        { propertyPath: 'phoneNumber', type: `urn:uuid:${BAD_PHONE}`, title: 'y' },
      ],
    },
    { phoneNumber: translate('errorService:INVALID_PHONE_NUMBER') },
  ],
  [
    'a text and a key when it has none',
    { violations: [{ propertyPath: 'price.', title: 'x' }, { propertyPath: '' }] },
    { 'price.': 'x', global: translate('errorService:EXPRESSION_FAILED_ERROR') },
  ],
  ['nothing for an empty list', { violations: [], detail: 'x' }, {}],
  ['the detail without a list', { detail: 'x' }, { global: 'x' }],
  ['nothing without a body', undefined, {}],
])('a refusal gives %s', (_, error, expected) => {
  const { violations, statusType } = after(actions.getClassifiedError({ error }));
  expect([violations, statusType]).toEqual([expected, 'REJECTED']);
});

test.each([
  [actions.setField({ phoneNumber: '+33639980000', isPhoneNumberHidden: true }), ['isPhoneNumberHidden', 'dpe']],
  [actions.setFields({ phoneNumber: undefined, dpe: 'A' }), ['isPhoneNumberHidden']],
  [actions.setFieldTmp({ dpe: 'A' }), ['phoneNumber', 'isPhoneNumberHidden']],
  [actions.resetViolations(['phoneNumber', 'dpe']), ['isPhoneNumberHidden']],
  [actions.getClassifiedSuccess({ classified: { dpe: 'A' } }), ['phoneNumber', 'isPhoneNumberHidden', 'dpe']],
])('violations build up, and $type removes only its own', (action, left) => {
  const { violations = {} } = after(refusing('phoneNumber', 'isPhoneNumberHidden'), refusing('dpe'), action);
  expect(Object.keys(violations)).toEqual(left);
});

test('setFields merges records, joins attributes and clears what has no value; setField replaces', () => {
  const location = { name: 'Lyon', coordinate: { latitude: 45, longitude: 4 } } as LocationValue;
  const merged = after(
    actions.setFields({ location, dpe: 'A', equipments: ['garden'], attributes: ['a'] }),
    actions.setFields({ location: { name: 'Lyon 6e' }, dpe: undefined, equipments: ['dryer'], attributes: ['b'] }),
  );
  expect(merged.item).toEqual({
    location: { ...location, name: 'Lyon 6e' },
    equipments: ['dryer'],
    attributes: ['a', 'b'],
  });
  const other = { name: 'Nantes' } as LocationValue;
  expect(reducer(merged, actions.setField({ location: other })).item?.location).toEqual(other);
});

test('an answer keeps the fields that it doesn’t carry, and a staged value stays out of the ad', () => {
  const state = after(
    actions.setField({ title: 'Avant', defaultMinimumNights: 3 }),
    actions.setFieldTmp({ dpe: 'A' }),
    actions.getClassifiedSuccess({ classified: { title: 'Après' } }),
  );
  expect([state.item, state.itemTmp]).toEqual([{ title: 'Après', defaultMinimumNights: 3 }, { dpe: 'A' }]);
});

test.each([
  actions.getClassifiedRequest({ classified: { uuid: 'b' } }),
  actions.createClassifiedRequest({ classified: {} }),
])('$type leaves nothing of the previous ad, not even its backup', (action) => {
  const classified = { uuid: 'a' };
  const state = after(
    actions.createClassifiedRequest({ classified, source: 'pro_profile' }),
    actions.getClassifiedSuccess({ classified }),
    actions.setClassifiedBackup({ classified }),
    refusing('title'),
    action,
  );
  expect(state).toEqual({ statusType: 'PENDING', registrationNumberPolicy: 'optional' });
});

test('giving up keeps a price that was set elsewhere, also when a night of the former week cost as much', () => {
  const rental = { uuid: 'a', category: 'vacations__rentals', type: 'offering' } as const;
  const week = { ...rental, defaultPriceType: 'week', defaultPrice: 700, defaultPricePerNight: 100 } as const;
  const night = { ...rental, defaultPriceType: 'day', defaultPrice: 100 } as const;
  const state = after(
    actions.getClassifiedSuccess({ classified: week }),
    actions.setClassifiedBackup({ classified: week }),
    actions.setFields({ defaultPriceType: 'day', defaultPrice: 70 }),
    actions.readAgainSuccess({ classified: night, unsaved: [] }),
  );
  expect(state.initialItemBackup).toMatchObject(night);
});

test('what screens select stays the same object until it changes', () => {
  const { item, itemAsClassified, violations } = ClassifiedCreationSelectors;
  const empty = after();
  expect(item({ ClassifiedCreation: empty })).toBe(item({ ClassifiedCreation: after(refusing('title')) }));

  const before = { ClassifiedCreation: after(actions.setField({ title: 'Vélo' }), refusing('price')) };
  const later = { ClassifiedCreation: reducer(before.ClassifiedCreation, actions.setFieldTmp({ dpe: 'A' })) };
  expect(itemAsClassified(later)).toBe(itemAsClassified(before));
  expect(violations(later)).toBe(violations(before));
});
