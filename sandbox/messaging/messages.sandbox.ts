/*
 * Takes messages in, and the files attached to them. A file comes in two steps: the message is
 * posted with a description of it and answered with an uploadUrl, then a PUT to that address
 * stores the content and gives the attachment its url, which both members are told of. Until then
 * the missing url is what marks the file as awaited. The control route writes messages in the name
 * of any member, through the same postMessage.
 */
import { findAd } from '@sandbox/ads/ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { findMember, memberUuid } from '@sandbox/members/members';
import { servePicture } from '@sandbox/pictures/servePicture';
import { askedConversation, CONVERSATION } from './askedConversation';
import { attachmentFiles, attachmentUrl } from './attachmentFiles';
import type { Attachment } from './Conversation';
import {
  conversations,
  findConversation,
  openConversation,
  postMessage,
  refusal,
  tellOfMessage,
} from './conversations';
import { toWireMessage } from './toWireMessage';

const LONGEST_TEXT = 5000;
/**
 * In bytes, 10,485,760; a file of exactly that size passes.
 */
const LARGEST_FILE = 10 * 1024 * 1024;

type Sent = { text: string; replyExpected: boolean; localId: string; attachment: Attachment };
type Ordered = { account: string; conversationId: string; to: string; ad: string; count: number } & Sent;

/**
 * Rebuilt from the checked fields, so a url sent by the client is dropped and the upload still has
 * to take place. An image needs a width and a height other than zero.
 */
function askedAttachment({ type = '', imageData, pdfData }: Partial<Attachment>): Attachment {
  if (type.startsWith('image/') && imageData?.width && imageData.height) return { type, imageData };
  if (type === 'application/pdf' && pdfData?.name) return { type, pdfData };
  throw refusal(422, 'Seuls les images et les PDF peuvent être joints.');
}

/**
 * An account's key is tried first, then the key as it stands.
 */
function uuidOfKey(key = '') {
  const member = findMember(memberUuid(key)) ?? findMember(key);
  if (!member) throw problem(400, `"${key}" is neither an account nor a member.`);
  return member.uuid;
}

export default sandboxModule(({ services, site, control }) => {
  services.post(`${CONVERSATION}/messages`, async (c) => {
    const { conversation, member } = askedConversation(c);
    const { text = '', replyExpected, localId, attachment: sent } = await bodyOf<Sent>(c);
    const attachment = sent && askedAttachment(sent);
    // Blank text is accepted when a file comes with it.
    if (!text.trim() && !attachment) throw refusal(422, 'Votre message est vide.');
    if (text.length > LONGEST_TEXT) throw refusal(422, `Votre message dépasse ${LONGEST_TEXT} caractères.`);

    // A message whose answer was lost comes again under the same local id.
    const message =
      conversation.messages.find((one) => localId && one.localId === localId && one.authorUuid === member.uuid) ??
      postMessage(conversation, member.uuid, { text, replyExpected, localId, attachment });
    const wire = toWireMessage(message);
    // The uploadUrl goes only into the sender's answer, not into the frames. A message sent again
    // under its local id gets it once more while its file is awaited.
    if (wire.attachment && !wire.attachment.url) {
      return c.json({ ...wire, attachment: { ...wire.attachment, uploadUrl: attachmentUrl(message.id) } }, 201);
    }
    return c.json(wire, 201);
  });

  site.put('/attachments/:id', async (c) => {
    const message = conversations.flatMap(({ messages }) => messages).find(({ id }) => id === c.req.param('id'));
    if (!message?.attachment) return c.text('No such upload.', 404);
    const { attachment } = message;
    const content = Buffer.from(await c.req.arrayBuffer());
    // Checked after the body has been read, with no await from here to the storing, so of two
    // uploads at once only the first is kept.
    if (attachment.url) return c.text('The file has been uploaded already.', 409);
    if (c.req.header('content-type') !== attachment.type) return c.text('Another type was announced.', 415);
    if (content.length === 0) return c.text('The request holds no file.', 400);
    if (content.length > LARGEST_FILE) return c.text('The file is too large.', 413);

    // Stored before the url is set and the members are told, so whoever gets the frame can fetch
    // the file at once.
    attachmentFiles.set(message.id, { type: attachment.type, content });
    attachment.url = attachmentUrl(message.id);
    tellOfMessage('updated', findConversation(message.conversationId)!, message);
    return c.body(null, 200);
  });

  site.get('/attachments/:id', (c) => {
    const file = attachmentFiles.get(c.req.param('id'));
    return file ? servePicture(c, file) : c.text('No such file.', 404);
  });

  control.post('/messages', async (c) => {
    const { account, conversationId, to, ad, text = 'Bonjour.', replyExpected, count = 1 } = await bodyOf<Ordered>(c);
    const authorUuid = uuidOfKey(account);
    // Without a conversationId the pair's conversation is found or opened, and then `to` is
    // required.
    const conversation = conversationId
      ? findConversation(conversationId)
      : openConversation({ between: [authorUuid, uuidOfKey(to)], adUuid: findAd(ad)?.uuid });
    if (!conversation?.between.includes(authorUuid)) throw problem(400, `"${account}" has no such conversation.`);

    // With a count of 3 this posts "Message 1" and "Message 2", then the text itself follows.
    // Having a time, these are added without a frame for each, and only the last message is
    // announced.
    for (let number = 1; number < count; number++) {
      postMessage(conversation, authorUuid, { text: `Message ${number}`, at: daysAgo(0) });
    }
    return c.json(toWireMessage(postMessage(conversation, authorUuid, { text, replyExpected })), 201);
  });
});
