import type { TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import {
  hasErrors,
  personToCreate,
  toPersonDraft,
  personToSave,
  type PersonDraft,
  type RevenueDraft,
} from './PersonDraft';

const MARC: TenantPerson = { personId: 'p', personType: 'tenant', firstName: 'Marc', lastName: 'Roy', revenues: [] };
const GUARANTOR = { personType: 'guarantor', relationship: 'parent' } as const;

const entry = (fields: Partial<TenantPerson>, rows: Omit<RevenueDraft, 'key'>[] = [{}]): PersonDraft => ({
  ...toPersonDraft('k', { ...MARC, ...fields }),
  revenues: rows.map((row) => ({ ...row, key: '' })),
});

const student = (amount?: string) => ({ type: 'student', amount }) as const;
const amounts = (person?: TenantPerson) => person?.revenues.map(({ amount }) => amount);

// prettier-ignore
test.each<[Omit<RevenueDraft, 'key'>[], number[] | undefined, number[] | undefined, boolean, boolean?]>([
  // rows, sent for a tenant, sent for a guarantor, holds the step; for a guarantor too unless said
  [[student('600'), { type: 'pension', amount: '200' }], [600, 200], [600, 200], false],
  [[student('0')], [0], [], false],
  [[{}], undefined, [], true, false],
  [[{}, { type: 'pension', amount: '200' }], undefined, [200], true, false],
  [[{}, {}], undefined, [], true],
  [[student()], undefined, [], true],
  [[student('600'), {}], undefined, [600], true],
  [[student('')], undefined, undefined, true],
  [[student('1 800')], undefined, undefined, true],
  [[student('1800.50')], undefined, undefined, true],
])('the revenues %j', (rows, ofTenant, ofGuarantor, isHeld, isHeldByGuarantor = isHeld) => {
  const [tenant, guarantor] = [entry({}, rows), entry(GUARANTOR, rows)];
  expect([amounts(personToSave(tenant)), amounts(personToSave(guarantor))]).toEqual([ofTenant, ofGuarantor]);
  expect([hasErrors(tenant), hasErrors(guarantor)]).toEqual([isHeld, isHeldByGuarantor]);
});

test.each<[Partial<TenantPerson>, boolean, boolean]>([
  [{}, true, false],
  [{ firstName: ' ' }, false, true],
  [{ relationship: undefined }, false, true],
  [{ firstName: '', lastName: ' ', relationship: undefined }, false, false],
  [{ firstName: '', lastName: '', relationship: undefined, email: 'marc@example.com' }, false, true],
  [{ email: 'marc@' }, false, true],
  [{ phoneNumber: '12' }, false, true],
])('a new guarantor with %j: created %s, holds the step %s', (fields, isCreated, isHeld) => {
  const guarantor = entry({ ...GUARANTOR, personId: undefined, ...fields });
  expect([!!personToCreate(guarantor), hasErrors(guarantor)]).toEqual([isCreated, isHeld]);
});

test('blanks around an address are neither checked nor sent', () => {
  const email = ' marc@example.com ';
  for (const person of [
    personToCreate(entry({ ...GUARANTOR, personId: undefined, email })),
    personToSave(entry({ ...GUARANTOR, email })),
  ])
    expect(person?.email).toBe('marc@example.com');
});

test('a created guarantor whose name is emptied is not saved', () => {
  expect(personToSave(entry({ ...GUARANTOR, lastName: '' }, [student('600')]))).toBeUndefined();
});

test('another income never stands in the row of the situation', () => {
  const { revenues } = toPersonDraft('k', { ...MARC, revenues: [{ type: 'pension', amount: 200 }] });
  expect(revenues.map(({ type }) => type)).toEqual([undefined, 'pension']);
});
