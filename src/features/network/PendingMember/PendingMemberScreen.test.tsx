import { screen } from '@testing-library/react-native';
import type { User } from '@/core/member/User';
import { heldOperation, ok, openNetwork, press, refused } from '@test/network';

beforeEach(() => jest.useFakeTimers());

const NOBODY = 'Aucune demande n’est en cours';

const members = (length: number) =>
  ok(Array.from({ length }, (_, n) => ({ vanity: `m${n}`, fullName: `Membre ${n}` })));
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ children }) => children.join(''));

async function openProgress(member?: Partial<User>) {
  const platform = { getUser: heldOperation(), getSponsors: heldOperation(), getPendingReferrers: heldOperation() };
  await openNetwork('PENDING_MEMBER', { member, platform });
  return platform;
}

test.each([
  [0, /manque 3 parrains$/, ['Parrain n°1', 'Parrain n°2', 'Parrain n°3', 'Trouver vos parrains']],
  [2, /manque 1 parrain$/, ['Membre 0', 'Membre 1', 'Parrain n°3', 'Trouver vos parrains']],
  [3, /trouvé tous vos parrains/, ['Membre 0', 'Membre 1', 'Membre 2']],
])('%i sponsors read %s', async (count, status, lines) => {
  const { getSponsors } = await openProgress();
  expect(getSponsors.mock.calls).toEqual([[{ vanity: 'camille', page: 1, perPage: 3 }]]);
  expect(texts(/manque|Parrain n°/)).toEqual([]);
  await getSponsors.answer(members(count));
  expect(screen.getByText(status)).toBeOnTheScreen();
  expect(texts(/^(Membre \d|Parrain n°|Trouver)/)).toEqual(lines);
});

test.each([
  [{ hasPicture: false, isPending: true }, /encore à renseigner/],
  [{ hasPicture: true, isPending: false }, /bien été complétées/],
])('the profile %j reads %s', async (fields, status) => {
  const filled = { lastName: 'Durand', civility: 'MRS', greetings: 'Bonjour', birthdate: '1985-02-05', zip: '75011' };
  await openProgress({ ...filled, phone: { number: '639981001' }, ...fields } as Partial<User>);
  expect(screen.getByText(status)).toBeOnTheScreen();
  expect(!!screen.queryByText(/attente de validation/i)).toBe(fields.isPending);
});

test('awaited answers that are loading or have failed don’t pass for none', async () => {
  const { getPendingReferrers, getSponsors } = await openProgress();
  expect(screen.queryByText(NOBODY)).toBeNull();
  await getPendingReferrers.answer(refused({ message: 'Liste indisponible.' }));
  expect(texts(/^(Liste|Aucune)/)).toEqual(['Liste indisponible.']);
  await press('Réessayer');
  await getPendingReferrers.answer(members(0));
  expect(texts(/^(Liste|Aucune)/)).toEqual([NOBODY]);
  expect(getSponsors).toHaveBeenCalledTimes(1);
});
