import { getGuarantorRelationLabel, getRevenueLabel, getTenantRelationLabel } from './tenantLabels';
import { type TenantPerson, userToPerson } from './TenantPerson';
import { TenantPersonApiToTenantPersonFormModel, TenantPersonFormToApiModel } from './TenantPersonFormModel';

const person: TenantPerson = {
  personId: 'p',
  personType: 'tenant',
  firstName: 'Awa',
  lastName: 'Diallo',
  revenues: [],
};

test('a form holds the professional situation first and amounts as texts, and gives numbers back', () => {
  const aid = { type: 'social_aid', amount: 300 } as const;
  const salary = { type: 'permanent_contract', amount: 1800 } as const;
  const pension = { type: 'pension', amount: 0 } as const;

  const form = TenantPersonApiToTenantPersonFormModel({ ...person, revenues: [aid, salary, pension] });
  expect(form.revenues.map(({ amount }) => amount)).toEqual(['1800', '300', '0']);

  form.revenues[2].amount = '';
  expect(TenantPersonFormToApiModel(form)).toEqual({ ...person, revenues: [salary, aid, pension] });
});

test('a member without a last name still makes a person', () => {
  expect(userToPerson({ uuid: 'm', firstName: 'Awa', picture: 'awa.png' })).toEqual({
    ...person,
    personId: undefined,
    memberId: 'm',
    lastName: '',
    pictureUrl: 'awa.png',
  });
});

test('labels are empty without a value or for an unknown one, and know the relations that no list offers', () => {
  for (const value of [undefined, null, 'cohabitation', 'toString'] as never[])
    expect([getRevenueLabel(value), getTenantRelationLabel(value), getGuarantorRelationLabel(value)].join('')).toBe('');
  expect([getRevenueLabel('intern'), getTenantRelationLabel('married'), getGuarantorRelationLabel('family')]).toEqual([
    'Stagiaire',
    'Mariés',
    'Famille',
  ]);
});
