/*
 * Serves the web pages where a member writes a review of another member or of their ad, and the
 * page that lists the reviews a member has received. `subjectOf` works out author, recipient and
 * ad from the session and the query, for the form and again for its submission. A valid submission
 * is pushed to the shared `reviews` and redirects to the recipient's list; an invalid one shows
 * the form again with the fault.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { html } from 'hono/html';
import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { askedMember } from '@sandbox/members/members';
import { visitorOf } from '@sandbox/site/visitorOf';
import { publicRatingOf, refusal, reviews } from './reviews';

const MIN_LENGTH = 10;
const RATINGS = [1, 2, 3, 4, 5];

/**
 * Stays outside the `html` templates, which would escape its tags into visible text. The pages put
 * it in front by plain concatenation.
 */
const STYLE = `<style>
  #review, label { display: grid; gap: 8px }
  #review { gap: 16px }
  select, textarea { padding: 12px; border: 1px solid #e0d5cf; border-radius: 8px; font: inherit; background: #fff }
  article { padding: 12px 0; border-top: 1px solid #e0d5cf }
</style>`;

/** Who writes about whom, and about which of their ads. */
function subjectOf(c: Context) {
  const { memberToId, adId } = c.req.query();
  const [author, recipient, ad] = [visitorOf(c), askedMember(memberToId), findAd(adId)];
  if (!author) throw refusal(403, 'Connectez-vous pour rédiger un avis.');
  // Compares by identity, so it holds as long as both lookups hand out the same member object.
  if (author === recipient) throw refusal(403, 'Vous ne pouvez pas donner un avis sur vous-même.');
  // From a conversation about one's own ad, the review is of the other member alone.
  if (ad?.owner.uuid === author.uuid) return { author, recipient };
  // An ad that isn't found has no owner, so it fails this comparison and gets the same 404 as an
  // ad of somebody else. Without an `adId` the check is skipped.
  if (adId && ad?.owner.uuid !== recipient.uuid) throw refusal(404, 'Cette annonce n’existe pas.');
  return { author, recipient, ad };
}

/**
 * The values come from the query on a first visit, so a link can prefill them, and from the
 * submitted body after a fault, so the visitor's words aren't lost.
 */
function formPage(c: Context, { rating = '5', comment = '' }: Record<string, string>, fault?: string) {
  const { recipient, ad } = subjectOf(c);
  const options = RATINGS.map((one) => html`<option ${one === Number(rating) ? 'selected' : ''}>${one}</option>`);
  // prettier-ignore
  const form = html`<form id="review" method="post">
    <label>Note sur 5<select name="rating">${options}</select></label>
    <label>Commentaire<textarea name="comment" rows="6">${comment}</textarea></label>
    <button>Publier</button>
  </form>`;
  return webPage(c, {
    title: `Votre avis sur ${ad ? `«\u00a0${ad.title}\u00a0»` : recipient.firstName}`,
    text: fault,
    body: STYLE + form,
    buttons: [{ text: 'Annuler', to: ad ? `/fr/annonce/${ad.slug}` : `/fr/m/${recipient.vanity}` }],
  });
}

async function publish(c: Context) {
  // The form has no `action`, so it posts to its own URL. The query still names recipient and ad,
  // and they are checked anew.
  const { author, recipient, ad } = subjectOf(c);
  const sent = (await c.req.parseBody()) as Record<string, string>;
  // A missing rating becomes NaN and an empty one 0, and neither is in `RATINGS`. Trimming comes
  // before the length check, so ten spaces count as 0 characters.
  const [rating, text] = [Number(sent.rating), sent.comment?.trim() ?? ''];
  if (!RATINGS.includes(rating)) return formPage(c, sent, 'Donnez de 1 à 5 étoiles.');
  if (text.length < MIN_LENGTH) return formPage(c, sent, `Écrivez au moins ${MIN_LENGTH} caractères.`);

  const parties = { authorUuid: author.uuid, recipientUuid: recipient.uuid, adUuid: ad?.uuid };
  reviews.push({ id: randomUUID(), ...parties, status: 'accepted', rating, text, createdAt: daysAgo(0) });
  // With a 303 the browser fetches the list by GET, so reloading it doesn't post the review again.
  return c.redirect(`/fr/m/${recipient.vanity}/comments/received`, 303);
}

const receivedPage = webRoute('qox_app_comment_indexmemberto', (c, { vanity }) => {
  const { uuid, firstName } = askedMember(vanity);
  // `filter` makes a new array, so the sort, newest first, leaves the order of the shared store
  // alone.
  const articles = reviews
    .filter(({ recipientUuid, status }) => recipientUuid === uuid && status === 'accepted')
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt))
    .map((review) => {
      // A rating of 4 gives '★★★★'. Without a public rating, as when a host reviews a guest, the
      // count is 0 and no star is shown.
      const [author, stars] = [askedMember(review.authorUuid), '★'.repeat(publicRatingOf(review) ?? 0)];
      return html`<article>
        <b>${author.firstName} ${author.lastName}</b> ${stars}
        <p>${review.text}</p>
      </article>`;
    });
  const text = articles.length ? undefined : 'Aucun avis pour le moment.';
  return webPage(c, { title: `Avis reçus par ${firstName}`, text, body: STYLE + articles.join('') });
});

export default sandboxModule(({ site }) => {
  // Both routes share their handlers: the query, not the route, decides whether an ad is reviewed.
  for (const route of ['next__ui__reviews__ad__create', 'next__ui__reviews__member__create'] as const) {
    site.get(
      '*',
      webRoute(route, (c) => formPage(c, c.req.query())),
    );
    site.post('*', webRoute(route, publish));
  }
  site.get('*', receivedPage);
});
