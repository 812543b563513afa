import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import type { ConversationClassified } from './Conversation';

export const ConversationClassifiedHelpers = {
  /** Enough of an ad to open its screen. */
  toNewClassified: ({ id, price, picture, owner: _owner, ...rest }: ConversationClassified) =>
    normalizeNewClassifiedResponse({
      ...rest,
      uuid: id,
      imageUrl: picture,
      // Spaces set the thousands apart.
      price: parseInt(price?.replace(/\s/g, '') ?? '', 10),
    }),
};
