/*
 * Takes in what members send to the moderators: messages to support and reports of reviews. Both
 * routes need a signed-in member, check the text with `checkLength`, and push to the one list
 * `supportMessages`, which the control route reads back. The checks throw before the push, so a
 * refused message leaves nothing in the list.
 */
import { ads } from '@sandbox/ads/ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { findConversation } from '@sandbox/messaging/conversations';
import { askedReview } from '@sandbox/reviews/reviews';
import { type SupportMessage, supportMessages } from './supportMessages';

const TOPICS = [
  'connection',
  'account',
  'sponsorship',
  'classified',
  'classified-vacations-rental',
  'pro-profile',
  'member-reporting',
  'conversation-no-reply',
  'suspect-scam',
  'stripe_account',
  'review-report',
  'other',
];
const LENGTH = { min: 10, max: 5000 };

/** Here the sentence for the member stands in the `title`. */
const refusal = (field: string, title: string) =>
  problem(422, title, { violations: { [field]: title }, fields: { title } });

/**
 * The minimum ignores spaces at the ends, but the maximum counts them: nine letters and a space
 * are refused, and so are 5,001 characters of which some are spaces.
 */
function checkLength(field: string, text: string) {
  if (text.trim().length < LENGTH.min) throw refusal(field, 'Votre message est trop court.');
  if (text.length > LENGTH.max) throw refusal(field, `Votre message dépasse ${LENGTH.max} caractères.`);
}

export default sandboxModule(({ api, services, control }) => {
  api.post('/v2/membership/support_messages', async (c) => {
    const author = signedIn(c);
    // A missing topic or message becomes an empty string, which the checks below refuse with a 422
    // and a sentence.
    const { topic = '', message = '', classified, conversation } = await bodyOf<SupportMessage>(c);
    if (!TOPICS.includes(topic)) throw refusal('topic', 'Ce sujet n’existe pas.');
    checkLength('message', message);
    if (classified !== undefined && !ads.some(({ uuid }) => uuid === classified)) {
      throw refusal('classified', 'Cette annonce n’existe plus.');
    }
    // An unknown conversation gives undefined here, so it is refused in the same words as one that
    // the author has no part in.
    if (conversation !== undefined && !findConversation(conversation)?.between.includes(author.uuid)) {
      throw refusal('conversation', 'Cette conversation n’existe pas.');
    }

    supportMessages.push({ authorUuid: author.uuid, topic, message, classified, conversation });
    return c.body(null, 201);
  });

  services.post('/membership/public/reviews/:id/report', async (c) => {
    const author = signedIn(c);
    const { reason = '' } = await bodyOf<{ reason: string }>(c);
    const { id } = askedReview(c.req.param('id'), author);
    checkLength('reason', reason);

    // This topic is also in `TOPICS`, so a message under it may have come by the other route,
    // without a `review`.
    supportMessages.push({ authorUuid: author.uuid, topic: 'review-report', message: reason, review: id });
    return c.body(null, 204);
  });

  control.get('/support-messages', (c) => c.json(supportMessages));
});
