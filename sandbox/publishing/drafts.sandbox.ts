/*
 * Serves the creation, edition and publication of a member's ads, all kept in the shared `ads`
 * list. A new ad starts as a blank draft, takes what the body may set through `editedAd`, and
 * joins the list only once `checkAd` has let it through. Later requests find it with `ownAd`,
 * which refuses strangers, and change that same object. Publication takes no fields from the body:
 * it checks what is stored, then leaves the outcome to `publish`.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { isVacationRental } from '@/core/isVacationRental';
import type { Ad } from '@sandbox/ads/Ad';
import { ads, displayDateOf, findAd } from '@sandbox/ads/ads';
import { toCurrentAd } from '@sandbox/ads/toCurrentAd';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { idOf } from '@sandbox/kit/idOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { slugOf } from '@sandbox/kit/slugOf';
import type { Member } from '@sandbox/members/Member';
import { profileOfMember } from '@sandbox/pros/profiles';
import { checkAd } from './adRules';
import { editedAd } from './editedAd';
import { ownAd } from './ownAd';
import { publish } from './publish';

const fieldsToCheck = (c: Context) => c.req.query('validate')?.split(',');

/**
 * Counts up from 2 until no ad answers to the slug: a second "Canapé trois places" becomes
 * `canape-trois-places-2`. A title that leaves nothing to build on falls back to `annonce`.
 */
function freeSlug(title = '') {
  const wanted = slugOf(title) || 'annonce';
  let slug = wanted;
  for (let rank = 2; findAd(slug); rank++) slug = `${wanted}-${rank}`;
  return slug;
}

/** What the service decides about a new ad. `editedAd` brings the rest. */
function blankDraft(owner: Member, body: Partial<Ad>) {
  const uuid = randomUUID();
  const others = ads.filter((ad) => ad.owner.uuid === owner.uuid);
  const draft: Partial<Ad> = {
    uuid,
    id: idOf(uuid),
    slug: freeSlug(body.title),
    owner: { uuid: owner.uuid },
    ownerType: 'individual',
    profileId: body.ownerType === 'pro' ? profileOfMember(owner.uuid)?.id : undefined,
    category: '',
    currency: 'EUR',
    attributes: {},
    status: 'draft',
    publicationStatus: { type: 'draft' },
    moderationStatus: { type: 'pending' },
    visibility: ['public', 'members', 'friends'],
    displayDate: displayDateOf(),
    anonymous: false,
    urgent: false,
    // A super host lets no home without online booking.
    mustHaveSecureBooking: isVacationRental(body) && others.some((ad) => ad.hasSuperHost),
    nbVisits: 0,
    nbMessages: 0,
    bookmarkedBy: [],
  };
  return draft as Ad;
}

export default sandboxModule(({ api }) => {
  api.post('/v2/ads', async (c) => {
    const owner = signedIn(c);
    if (!owner.verifiedAt) throw problem(403, 'Seuls les membres parrainés peuvent déposer une annonce.');
    const body = await bodyOf<Ad>(c);
    const draft = editedAd(blankDraft(owner, body), body);
    checkAd(draft, fieldsToCheck(c));
    ads.push(draft);
    return c.json(toCurrentAd(draft, owner), 201);
  });

  api.put('/v2/ads/:uuid', async (c) => {
    const owner = signedIn(c);
    const body = await bodyOf<Ad>(c);
    const ad = ownAd(c.req.param('uuid'), owner);
    // `editedAd` returns a new object, so an edition refused by the check below leaves the stored
    // fields as they were.
    const edited = editedAd(ad, body);
    // A draft saved without `validate` has no field checked, hence the empty list. Once out of
    // draft, `undefined` asks for the full check, whatever the query names.
    checkAd(edited, ad.status === 'draft' ? (fieldsToCheck(c) ?? []) : undefined);
    // Copies into the stored object instead of replacing it, as `ads` holds that very object.
    return c.json(toCurrentAd(Object.assign(ad, edited), owner));
  });

  api.put('/v2/ads/:uuid/publish', (c) => {
    const owner = signedIn(c);
    const ad = ownAd(c.req.param('uuid'), owner);
    if (ad.moderationStatus.type === 'rejected') {
      const text = 'Cette annonce a été refusée par la modération.';
      throw problem(422, text, { violations: { global: text } });
    }
    checkAd(ad);
    publish(ad);
    return c.json(toCurrentAd(ad, owner));
  });
});
