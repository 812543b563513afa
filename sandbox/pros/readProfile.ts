/*
 * Turns a sent body into the fields of a profile, or refuses it with all its faults at once. The
 * fault functions return a message, or something falsy when the field is fine, and checkFields
 * throws if any message was found. What follows that check may rely on a known category and place.
 * On replacement, held is the current profile, which may keep its own SIREN and stays denied if it
 * was.
 */
import { findPlace } from '@sandbox/places/gazetteer';
import type { Profile, ProfileFields, ProfileLocation } from './Profile';
import { checkFields, profiles } from './profiles';
import { activityCategories, findTrade } from './trades';

/**
 * Jobs arrive as objects, the way they are served; only their ids are read.
 */
export type SentProfile = Partial<Omit<Profile, 'jobIds'>> & { jobs?: { id: string }[] };

const MAX_JOBS = 5;
const MAX_TITLE = 80;

function titleFault(title: string) {
  if (!title) return 'Indiquez un titre.';
  if (title.length > MAX_TITLE) return `Le titre ne doit pas dépasser ${MAX_TITLE} caractères.`;
  return /\S@\S|https?:/.test(title) && 'Un titre professionnel ne contient ni adresse e-mail ni lien.';
}

function jobsFault(ids: string[]) {
  if (ids.length > MAX_JOBS) return `Choisissez ${MAX_JOBS} métiers au plus.`;
  // A set drops repeats, so two equal ids leave a size of 1 against a length of 2.
  if (new Set(ids).size < ids.length) return 'Un métier figure deux fois.';
  return !ids.every(findTrade) && 'Choisissez vos métiers dans la liste.';
}

function sirenFault(siren: string, held?: Profile) {
  if (!/^\d{9}$/.test(siren)) return 'Un numéro SIREN a neuf chiffres.';
  // Compares by identity, so held must be the very object in the list. Without this exemption, no
  // profile with a SIREN could be saved again unchanged.
  const isTaken = profiles.some((other) => other !== held && other.siren === siren);
  return isTaken && 'Ce numéro SIREN est déjà celui d’un autre profil.';
}

function placeFault(placeId: string) {
  const place = findPlace(placeId);
  if (!place) return 'Cette adresse est introuvable.';
  return place.country !== 'FR' && 'L’annuaire est réservé aux professionnels installés en France.';
}

/** The town and its code are the service's to say. */
function withTown({ address, latitude, longitude, placeId, radius, provider }: ProfileLocation): ProfileLocation {
  // The place is sure to exist only after placeFault has passed, so this must run after
  // checkFields.
  const { zip, city } = findPlace(placeId)!;
  return { address, latitude, longitude, placeId, radius, provider, postalCode: zip, city };
}

/** Only the service denies a listing, and only it takes that back. */
function visibilityOf({ visibilityProSearch: asked, creationSource }: SentProfile, held?: Profile) {
  // A denial outranks any wish. Next comes a valid request, then the current setting, then a
  // default that depends on where the profile was created. Asking for denied is not taken up.
  if (held?.visibilityProSearch === 'denied') return 'denied';
  if (asked === 'visible' || asked === 'hidden') return asked;
  return held?.visibilityProSearch ?? (creationSource === 'classified_funnel:job' ? 'hidden' : 'visible');
}

/** The fields of a profile that was sent, once it has passed the service's rules. What it lacks is erased. */
export function readProfile(sent: SentProfile, held?: Profile): ProfileFields {
  const { activityCategory, siren, location } = sent;
  const title = sent.title?.trim() ?? '';
  const jobIds = sent.jobs?.map(({ id }) => id) ?? [];

  // The keys become the violations' property paths. SIREN and location are optional and tested
  // only when given. Object.hasOwn keeps inherited names such as toString from passing as a
  // category.
  checkFields('Ce profil n’a pas pu être enregistré.', {
    title: titleFault(title),
    activityCategory: !Object.hasOwn(activityCategories, activityCategory ?? '') && 'Choisissez une catégorie.',
    jobs: jobsFault(jobIds),
    siren: siren && sirenFault(siren, held),
    'location.placeId': location && placeFault(location.placeId),
  });

  // Fields are listed one by one so that a body cannot set others, such as the owner or the
  // options. Missing ones stay as undefined keys, which overwrite old values when assigned.
  return {
    status: sent.status === 'unpublished' ? 'unpublished' : 'published',
    visibilityProSearch: visibilityOf(sent, held),
    title,
    activityCategory: activityCategory!,
    activityCategoryOther: sent.activityCategoryOther,
    activityDescription: sent.activityDescription,
    jobIds,
    companyName: sent.companyName,
    legalName: sent.legalName,
    siren,
    website: sent.website,
    companyDescription: sent.companyDescription,
    phoneNumber: sent.phoneNumber,
    location: location ? withTown(location) : undefined,
    areaType: sent.areaType,
  };
}
