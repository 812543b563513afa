import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { problem, type Violations } from '@sandbox/kit/problem';
import { addRows, seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Member } from '@sandbox/members/Member';
import { findMember, memberUuid } from '@sandbox/members/members';
import { gazetteer } from '@sandbox/places/gazetteer';
import { places } from '@sandbox/places/places';
import type { Options, Profile, ProfileLocation } from './Profile';
import { type ProfileRow, profileSeed } from './profileSeed';
import { findTrade } from './trades';

/** The professional service's format, for `signedIn`. */
export const PRO = 'ProServiceApiError';

export const NO_OPTIONS: Options = { booster: 0, real_estate_scouting: 0, unit_job_ad: 0 };

export const refusal = (status: 403 | 404 | 409 | 422, detail: string, violations?: Violations) =>
  problem(status, detail, { format: PRO, violations, fields: { title: 'Demande refusée' } });

/** Refuses a body for which any of these fields has a message. */
export function checkFields(detail: string, messages: Record<string, string | false | undefined>) {
  const found = Object.entries(messages).filter((entry): entry is [string, string] => !!entry[1]);
  if (found.length) throw refusal(422, detail, Object.fromEntries(found));
}

/** The id of a seeded profile, from its owner's account or vanity. */
export const profileIdOf = (owner: string) => uuidOf(`profile ${owner}`);

function townOf(place: keyof typeof places, radius: number): ProfileLocation {
  const { city, zip, latitude, longitude } = places[place];
  const placeId = gazetteer.find(({ name, googleId }) => name === city && googleId)!.googleId!;
  return { address: `${zip} ${city}`, latitude, longitude, placeId, radius, provider: 'google', postalCode: zip, city };
}

function seedProfile({ owner, place, radius = 10, options, ...fields }: ProfileRow): Profile {
  const member = findMember(memberUuid(owner))!;
  const { category, title, services } = findTrade(fields.jobIds[0])!;
  return {
    id: profileIdOf(owner),
    memberId: member.uuid,
    status: 'published',
    visibilityProSearch: 'visible',
    title,
    activityCategory: category,
    activityDescription: services,
    phoneNumber: member.cellphone,
    location: place && townOf(place, radius),
    areaType: 'local',
    options: { ...NO_OPTIONS, ...options },
    ...fields,
  };
}

export const profiles = seeded(() => profileSeed.map(seedProfile));

/** For a `*.seed.ts` file: more profiles. Add them before their owners' ads, which then bear their ids. */
export const addProfiles = (rows: () => ProfileRow[]) => addRows(profiles, () => rows().map(seedProfile));

export const findProfile = (id: string | undefined) => profiles.find((profile) => profile.id === id);

export const profileOfMember = (uuid: string) => profiles.find(({ memberId }) => memberId === uuid);

export const ownerOf = ({ memberId }: Profile) => findMember(memberId)!;

export const isOnline = (profile: Profile) => profile.status === 'published' && !ownerOf(profile).isDeleted;

export const isShownTo = (profile: Profile, viewer: Member) => isOnline(profile) || profile.memberId === viewer.uuid;

/** The profile that a request is about. A deactivated one exists for its owner alone. */
export function askedProfile(id: string | undefined, viewer: Member) {
  const profile = findProfile(id);
  if (!profile || !isShownTo(profile, viewer)) throw refusal(404, 'Ce profil professionnel n’existe pas.');
  return profile;
}

/** The same for what only its owner may do. */
export function ownProfile(id: string | undefined, viewer: Member) {
  const profile = askedProfile(id, viewer);
  if (profile.memberId !== viewer.uuid) throw refusal(403, 'Ce profil professionnel n’est pas le vôtre.');
  return profile;
}

/** What the directory and the bookmarks tell of any professional. */
export function toProfileCard(profile: Profile) {
  const { firstName, lastName, picture } = ownerOf(profile);
  return { firstName, lastName, avatarUrl: picture ?? pictureUrl('members/default'), title: profile.title };
}
