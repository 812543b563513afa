/*
 * Lets a tenant ask a fellow member for a recommendation, lets that author read the request and
 * answer it, and lets the tenant hide, show or delete the result. One record in `recommendations`
 * serves both stages: the first POST pushes it without `content`, and the PATCH fills that in on
 * the same object. Handlers that take an id go through `recommendationFor`, which settles the
 * caller's role before a body is read or a record changed.
 */
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { origin } from '@sandbox/kit/origin';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { sendMail } from '@sandbox/kit/sendMail';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from '../members/members';
import { demand, isAmong, isText, refusal } from './refusal';
import { recommendationIdOf, recommendations, tenantFileOf } from './tenantFiles';
import { toRecommendation, toRecommendationRequest } from './toTenantProfile';

const REQUESTS = '/long-term-rentals/public/recommendation_requests';
const RECOMMENDATION = '/long-term-rentals/public/recommendations/:id';

/** The record of the path, for the one member who may act on it. */
function recommendationFor(c: Context, role: 'tenantUuid' | 'authorUuid') {
  const member = signedIn(c);
  const found = recommendations.find(({ id }) => id === c.req.param('id'));
  if (!found) throw refusal(404, 'Cette demande de recommandation n’existe plus.');
  // `role` names the field that must hold the caller's uuid, so the author is refused on the
  // tenant's routes and the tenant on the author's.
  if (found[role] !== member.uuid) throw refusal(403, 'Cette demande de recommandation ne vous est pas destinée.');
  return found;
}

export default sandboxModule(({ services }) => {
  services.post(REQUESTS, async (c) => {
    const tenant = signedIn(c);
    const { memberUuid: tenantUuid } = tenantFileOf(tenant);
    const { memberTo, message = '' } = await bodyOf<{ memberTo: string; message: string }>(c);
    demand('Votre message doit compter de 10 à 1000 caractères.', { message: isText(message, 10, 1000) });

    const author = findMember(memberTo);
    // Sponsorship counts in both directions, and an unknown `memberTo` gets the same 403 as a
    // member without that tie.
    if (!author || !(tenant.sponsorUuids.includes(author.uuid) || author.sponsorUuids.includes(tenantUuid))) {
      throw refusal(403, 'Seuls vos parrains et vos filleuls peuvent vous recommander.');
    }
    // Computed from the two uuids, so a second request to the same author meets the first one's
    // id. Deleting the record frees it again.
    const id = recommendationIdOf(tenantUuid, author.uuid);
    if (recommendations.some((one) => one.id === id))
      throw refusal(409, `Vous avez déjà sollicité ${author.firstName}.`);

    const request = { id, tenantUuid, authorUuid: author.uuid, requestMessage: message };
    recommendations.push(request);
    sendMail({
      to: author.email,
      subject: `${tenant.firstName} vous demande une recommandation`,
      text: message,
      link: `${origin()}/fr/ui/recommendations/${id}`,
    });
    return c.json(toRecommendationRequest(request), 201);
  });

  services.get(`${REQUESTS}/:id`, (c) => c.json(toRecommendationRequest(recommendationFor(c, 'authorUuid'))));

  services.patch(RECOMMENDATION, async (c) => {
    const recommendation = recommendationFor(c, 'authorUuid');
    const { content } = await bodyOf<{ content: string }>(c);
    demand('Votre recommandation doit compter de 50 à 1000 caractères.', { content: isText(content, 50, 1000) });
    recommendation.content = content;
    return c.json(toRecommendation(recommendation));
  });

  services.delete(RECOMMENDATION, (c) => {
    // `recommendationFor` returns the stored object itself, which is why `indexOf` finds it, and
    // it throws before `splice` can run on a missing one.
    recommendations.splice(recommendations.indexOf(recommendationFor(c, 'tenantUuid')), 1);
    return c.body(null, 204);
  });

  services.post(`${RECOMMENDATION}/visibility`, async (c) => {
    const recommendation = recommendationFor(c, 'tenantUuid');
    const { visibility } = await bodyOf<{ visibility: string }>(c);
    demand('Cette visibilité n’existe pas.', { visibility: isAmong(['hidden', 'visible'], visibility) });
    recommendation.hiddenAt = visibility === 'hidden' ? new Date().toISOString() : undefined;
    return c.body(null, 204);
  });
});
