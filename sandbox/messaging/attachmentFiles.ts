import { origin } from '@sandbox/kit/origin';
import { seeded } from '@sandbox/kit/seeded';
import type { Copy } from '@sandbox/pictures/servePicture';

/** By the id of their message. */
export const attachmentFiles = seeded(() => new Map<string, Copy>());

/** Where the file of a message is put, and then read. */
export const attachmentUrl = (messageId: string) => `${origin()}/attachments/${messageId}`;
