/*
 * Serves the web forms for writing to a member, either about an ad or directly, possibly from a
 * booking. Each route has its own function that turns the parameters into a Subject, and the rest
 * is common to both. A GET renders the form; a POST sends the message, or renders the form again
 * with the reason for refusing it. A message that goes through ends in a redirect to its
 * conversation.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import type { Ad } from '@sandbox/ads/Ad';
import { findAd } from '@sandbox/ads/ads';
import { findBooking } from '@sandbox/bookings/bookings';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { type PageButton, webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { hasBlocked } from '@sandbox/members/blocks';
import type { Member } from '@sandbox/members/Member';
import { askedMember } from '@sandbox/members/members';
import { openConversation, postMessage } from '@sandbox/messaging/conversations';
import { contacts, recordContact } from '@sandbox/pro-ads/audience';
import { profileOfMember } from '@sandbox/pros/profiles';
import { visitorOf } from '@sandbox/site/visitorOf';

interface Subject {
  recipient: Member;
  ad?: Ad;
  bookingUuid?: string;
}

function aboutAd(_: Context, { slug }: Record<string, string>): Subject {
  const ad = findAd(slug);
  if (!ad) throw problem(404, 'Cette annonce n’existe plus.');
  return { recipient: askedMember(ad.owner.uuid), ad };
}

function toMember(c: Context, { vanity }: Record<string, string>): Subject {
  // The booking is optional: when none is found, bookingUuid stays undefined and the page has no
  // button for it.
  const booking = findBooking(c.req.query('booking_uuid'));
  return { recipient: askedMember(vanity), ad: findAd(booking?.adUuid), bookingUuid: booking?.uuid };
}

const FIELD = 'box-sizing: border-box; width: 100%; margin: 4px 0 12px; padding: 12px; font: inherit';

async function form(c: Context, { recipient, ad, bookingUuid }: Subject, error?: string, typed = '') {
  const { from, to } = c.req.query();
  // The page's own router follows these, so the form is still there when the member comes back.
  const buttons: PageButton[] = [];
  if (ad) buttons.push({ text: 'Voir l’annonce', push: `/fr/annonce/${ad.slug}` });
  if (bookingUuid) buttons.push({ text: 'Voir la réservation', push: `/ui/booking/${bookingUuid}/trip` });

  // The form posts to its own path and query, so booking_uuid, from and to are still there when
  // send resolves the subject again or shows the form once more. The html tag escapes the typed
  // text and renders nothing for an undefined error.
  const body = await html`<form method="post" action="${c.req.path + new URL(c.req.url).search}">
    ${error && html`<p role="alert">${error}</p>`}
    <label>Votre message<textarea name="text" rows="6" required style="${FIELD}">${typed}</textarea></label>
    <button>Envoyer</button>
  </form>`;
  // An anonymous ad keeps its owner's first name out of the title. The dates appear only when both
  // are given: from=3 and to=7 add "du 3 au 7", while from alone adds nothing.
  return webPage(c, {
    title: ad?.anonymous ? 'Écrire à l’annonceur' : `Écrire à ${recipient.firstName}`,
    text: [ad?.title, from && to && `du ${from} au ${to}`].filter(Boolean).join(', '),
    body: String(body),
    buttons,
  });
}

async function send(c: Context, subject: Subject) {
  const { recipient, ad } = subject;
  const author = visitorOf(c);
  if (!author) throw problem(401, 'Veuillez vous connecter.');
  const text = String((await c.req.parseBody()).text ?? '');
  if (!text.trim()) return form(c, subject, 'Votre message est vide.');
  // Only a block set by the recipient is looked up here. The typed text goes back into the form so
  // that the member does not lose it.
  if (recipient.uuid === author.uuid || hasBlocked(recipient.uuid, author.uuid)) {
    return form(c, subject, 'Vous ne pouvez pas écrire à ce membre.', text);
  }

  const conversation = openConversation({ between: [author.uuid, recipient.uuid], adUuid: ad?.uuid });
  const { conversationId } = postMessage(conversation, author.uuid, { text });
  // A contact counts once per conversation, and only when the ad's owner has a professional
  // profile; a second message in the same conversation adds no row.
  if (ad && profileOfMember(ad.owner.uuid) && !contacts.some((one) => one.conversationId === conversationId)) {
    recordContact({ kind: 'message', adUuid: ad.uuid, memberUuid: author.uuid, conversationId });
  }
  // A 303 makes the browser fetch the conversation with a GET, so reloading that page does not
  // post the message again.
  return c.redirect(`/ui/messages/${conversationId}`, 303);
}

const PAGES = [
  ['qox_app_message_sendtoad', aboutAd],
  ['qox_app_message_sendtomember', toMember],
] as const;

export default sandboxModule(({ site }) => {
  for (const [route, subjectOf] of PAGES) {
    // The subject is resolved on the POST as well as on the GET, so an ad that went away in
    // between gives a 404 instead of a message.
    const page = (answer: typeof send) => webRoute(route, (c, params) => answer(c, subjectOf(c, params)));
    site.get('*', page(form));
    site.post('*', page(send));
  }
});
