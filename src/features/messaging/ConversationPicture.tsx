import { normalizePerson } from '@/core/member/normalizePerson';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { AvatarAdImageCombo } from '@/ui/avatar/AvatarAdImageCombo';

/** The correspondent, over the ad when it has a picture. */
export function ConversationPicture({ conversation, size }: { conversation: StoredConversation; size: number }) {
  const uri = conversation.classified?.picture;
  return (
    <AvatarAdImageCombo
      person={normalizePerson({ user: conversation.correspondant })}
      classifiedImage={uri ? { uri } : undefined}
      size={size}
    />
  );
}
