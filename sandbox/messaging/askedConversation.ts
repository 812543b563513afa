import type { Context } from 'hono';
import { signedIn } from '@sandbox/kit/signedIn';
import { findConversation, refusal } from './conversations';

export const CONVERSATIONS = '/messaging/public/conversations';
export const CONVERSATION = `${CONVERSATIONS}/:id`;

/** The conversation of the path, and who asks. To all but its two members it doesn't exist. */
export function askedConversation(c: Context) {
  const member = signedIn(c);
  const conversation = findConversation(c.req.param('id'));
  if (!conversation?.between.includes(member.uuid)) throw refusal(404, 'Cette conversation n’existe pas.');
  return { conversation, member };
}
