/*
 * Lets a real estate professional write to the owner of a property ad at the cost of one scouting
 * credit. The checks look at the ad, at earlier contacts and at the credits left. A message that
 * passes opens a flagged conversation, takes a credit and adds a used option, and the next request
 * counts that option against the ad.
 */
import { findAd } from '@sandbox/ads/ads';
import { usedOptions } from '@sandbox/ads/paidServices';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { hasBlocked } from '@sandbox/members/blocks';
import type { Pair } from '@sandbox/messaging/Conversation';
import { conversationIdOf, findConversation, openConversation, postMessage } from '@sandbox/messaging/conversations';
import { checkFields, PRO, profileOfMember, refusal } from '@sandbox/pros/profiles';

const type = 'real_estate_scouting';
const flag = 'pro-real-estate-scouting';

export default sandboxModule(({ api }) => {
  api.post('/v2/scouting_conversations', async (c) => {
    const member = signedIn(c, PRO);
    const { body = '', classifiedId } = await bodyOf<{ body: string; classifiedId: string }>(c);
    const profile = profileOfMember(member.uuid);
    if (profile?.activityCategory !== 'real_estate') throw refusal(403, 'Réservé aux professionnels de l’immobilier.');
    const ad = findAd(classifiedId);
    if (!ad?.category.startsWith('realestate')) throw refusal(404, 'Cette annonce n’existe plus.');

    const between: Pair = [member.uuid, ad.owner.uuid];
    // Counts the contacts of all professionals together, so three rows from three different
    // members close the ad to a fourth.
    const nbContacts = usedOptions.filter((used) => used.adUuid === ad.uuid && used.type === type).length;
    // Only a conversation that carries the scouting flag counts; an ordinary exchange between the
    // two about this ad does not.
    const hasWritten = findConversation(conversationIdOf(between, ad.uuid))?.flags.includes(flag);
    const isUnreachable = ad.owner.uuid === member.uuid || hasBlocked(ad.owner.uuid, member.uuid);
    // Each field gets its message or a falsy value, and classifiedId reports the first reason that
    // applies. A body of 29 characters is refused and one of 30 passes.
    checkFields('Message refusé.', {
      body: body.length < 30 && 'Votre message doit compter 30 caractères au moins.',
      classifiedId:
        (isUnreachable && 'Vous ne pouvez pas écrire à ce membre.') ||
        (hasWritten && 'Vous avez déjà contacté ce membre pour cette annonce.') ||
        (nbContacts >= 3 && 'Ce membre a déjà été contacté par trois professionnels.'),
      credit: profile.options[type] < 1 && 'Il ne vous reste plus de Pige Mandat.',
    });

    const conversation = openConversation({ between, adUuid: ad.uuid, flag });
    postMessage(conversation, member.uuid, { text: body });
    // Nothing is awaited between the checks and these writes, so two simultaneous requests cannot
    // both spend the last credit.
    profile.options[type]--;
    usedOptions.push({ adUuid: ad.uuid, type, createdAt: daysAgo(0) });
    return c.json({ body, classifiedId, conversationId: conversation.id }, 201);
  });
});
