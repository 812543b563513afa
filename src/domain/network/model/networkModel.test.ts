import { USER_ROLES } from '@/core/member/roles';
import { requestTypeOf } from './decisionProperties';
import type { MemberRelation, RelatedMember, RelationDirection } from './MemberRelation';
import { normalizeReferral, normalizeSuggestion } from './referrals';
import { normalizeMemberRelation } from './RelationMember';

const awa: RelatedMember = { id: 'u', vanity: 'awa', firstName: 'Awa', lastName: 'Diallo', status: 'CONFIRMED' };
const NONE: RelationDirection = { status: 'OTHER', relationship: null, motivation: null, referralRequestSent: false };

type Given = Partial<RelatedMember> & Partial<Record<'outward' | 'inward', Partial<RelationDirection>>>;

const relationOf = ({ outward, inward, ...member }: Given): MemberRelation => ({
  id: 'me_u',
  relatedMember: { ...awa, ...member },
  outward: { ...NONE, ...outward },
  inward: { ...NONE, ...inward },
  nbCommonFriends: 4,
});

const DEFAULT = 'https://x.fr/images/defaults/man.png?v=2';

// prettier-ignore
test.each<[Given, object]>([
  [{ country: 'FR' }, { uuid: 'u', fullName: 'Awa Diallo', country: 'FR', status: 'verified', role: USER_ROLES.MEMBER, isPending: false }],
  [{ status: 'INV' }, { status: 'pending', role: USER_ROLES.PENDING_MEMBER, isPending: true }],
  [{ status: 'BANNED' }, { status: 'unknown', role: USER_ROLES.VISITOR, isPending: false }],
  [{ picture: DEFAULT }, { hasPicture: false, picture: DEFAULT, face: DEFAULT }],
  [{ picture: 'https://x.fr/images/defaults/mine/1.png' }, { hasPicture: true }],
  [{ picture: null, email: null, city: '' }, { hasPicture: false, picture: undefined, face: undefined, email: undefined, city: undefined }],
  [{ nbReferrers: 0, nbReferees: 67, gamificationStatus: 'CAPTAIN' }, { nbSponsors: undefined, nbSponsees: 67, memberStatus: 'CAPTAIN' }],
  [{ gamificationStatus: 'KING' }, { memberStatus: undefined }],
  [
    { outward: { status: 'ACCEPTED', relationship: 'Ma voisine' }, inward: { referralRequestSent: true } },
    { isMySponsee: true, isMySponsor: false, hasReceivedSponsorshipRequestFromMe: true, relationship: undefined },
  ],
  [
    { inward: { status: 'ACCEPTED', relationship: 'Ma sœur' }, outward: { referralRequestSent: true } },
    { isMySponsee: false, isMySponsor: true, hasReceivedSponsorshipRequestFromMe: false, relationship: 'Ma sœur' },
  ],
])('the member of a relation with %j', (given, view) => {
  const member = normalizeMemberRelation(relationOf(given));
  expect(member).toMatchObject(view);
  expect(member).not.toHaveProperty('id');
});

test.each<[Given, string]>([
  [{ inward: { status: 'ACCEPTED' }, outward: { referralRequestSent: true } }, 'refer_back'],
  [{ outward: { referralRequestSent: true, motivation: 'Bonjour' } }, 'not_yet_request_motivated'],
  [{ outward: { referralRequestSent: true } }, 'not_yet_request'],
  [{ inward: { referralRequestSent: true } }, 'void'],
])('a decision on %j is of the type %s', (given, type) => {
  expect(requestTypeOf(relationOf(given))).toBe(type);
});

test('an entry loses its wire names, and a suggestion all that is empty or unknown', () => {
  const kept = { id: 7, source: 'manual', relationship: '', nbCommonFriends: 2 };
  expect(
    normalizeReferral({ ...kept, member: { referee: 1 }, confirmed: true, denied: false, invitationSent: '2024' }),
  ).toEqual({
    ...kept,
    member: expect.objectContaining({ isMySponsee: true }),
    isConfirmed: true,
    isDenied: false,
    invitationSentRecently: true,
  });

  const member = { ...awa, city: '', nbReferrers: 0, nbReferees: 3, gamificationStatus: 'KING' };
  expect(normalizeSuggestion({ member, nbCommonFriends: 2 })).toEqual({
    // prettier-ignore
    member: { uuid: 'u', vanity: 'awa', firstName: 'Awa', lastName: 'Diallo', fullName: 'Awa Diallo', nbSponsees: 3, memberStatus: 'KING', nbCommonFriends: 2 },
  });
});
