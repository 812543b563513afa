/*
 * Checks how `normalizeUser` translates the platform's fields, and how badge levels and labels
 * come out. The table pairs a partial member with the fields expected from it; the tests after it
 * cover renamed fields and badges.
 */
import { changeLanguage } from '@/i18n/changeLanguage';
import { getBadgeLevel } from './Badge';
import { NewBadges } from './NewBadges';
import { normalizeUser, type PlatformMember } from './normalizeUser';

test.each<[PlatformMember, object]>([
  [{ status: 'pending' }, { isPending: true, status: 'pending', role: 'PENDING_MEMBER' }],
  [{ status: 'verified' }, { isPending: false, status: 'verified', role: 'MEMBER' }],
  [{ status: 'constructor' }, { isPending: false, status: 'unknown', role: 'VISITOR' }],
  [{}, { nbSponsors: 0, locale: 'fr', fullAddress: ' ', isAdmin: false, phone: { number: undefined } }],
  [
    { nbReferrers: 0, referrersCount: 5, nbReferees: 4, refereesCount: 5 },
    { nbSponsors: 5, nbSponsees: 4 },
  ],
  [{ locale: 'de' }, { locale: 'fr' }],
  [{ locale: 'en_US' }, { locale: 'en_US' }],
  [{ email: { email: 'a@b.fr', verified: true } }, { email: 'a@b.fr', isEmailVerified: true }],
  [{ email: 'a@b.fr' }, { email: 'a@b.fr', isEmailVerified: false }],
  [
    { email: null, roles: null as never },
    { email: undefined, isAdmin: false },
  ],
  [{ memberStatus: 'captain' }, { memberStatus: undefined }],
  [{ roles: ['ROLE_ADMIN'] }, { isAdmin: true, isModerator: false }],
  [{ cellphone: '+33612345678' }, { phone: { countryCode: '33', number: '612345678' } }],
  [{ cellphone: '+352621123456' }, { phone: { countryCode: '352', number: '621123456' } }],
  [{ cellphone: '+1 415 555 0100' }, { phone: { countryCode: '1', number: '4155550100' } }],
  [{ cellphone: '0612345678' }, { phone: { countryCode: undefined, number: '0612345678' } }],
])('%j gives %j', (member, expected) => {
  // `toMatchObject` compares only the fields that a row lists, so each row can stay with one rule.
  // For example, `nbReferrers` 0 with `referrersCount` 5 must give 5 sponsors, as zero falls
  // through to the second count.
  expect(normalizeUser(member)).toMatchObject(expected);
});

test('unknown fields pass, renamed ones do not stay under their old name', () => {
  // The cast lets `hobby` in, which the type doesn't know.
  const user = normalizeUser({ vanity: 'v', nbAdPosts: 2, signedup: 9, hobby: 'chess' } as PlatformMember);
  expect(user).toMatchObject({ vanity: 'v', nbClassifieds: 2, signedUp: 9, hobby: 'chess' });
  // `not.arrayContaining` fails only when all the listed names are present, so it proves absence
  // here because it lists just one.
  expect(Object.keys(user)).toEqual(expect.not.arrayContaining(['nbAdPosts']));
});

test('badges have levels, and labels that agree with the gender', async () => {
  // Undefined takes the default badge, APPLICANT, at level 0; an unknown name gives -1.
  expect([undefined, 'AMBASSADOR', 'KING'].map((badge) => getBadgeLevel(badge))).toEqual([0, 5, -1]);
  expect(['female', 'male', undefined].map(NewBadges.PRINCE.getLabel)).toEqual(['Princesse', 'Prince', 'Prince']);
  // The French labels must be checked before this switch, which changes the language for what
  // follows.
  await changeLanguage('en_GB');
  expect(NewBadges.CONFIRMED.getLabel('female')).toBe('Intermediate');
});
