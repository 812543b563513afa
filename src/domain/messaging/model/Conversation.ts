import type { User } from '@/core/member/User';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { Message, MessagingApiMessage } from './Message';

export const ConversationFlags = {
  PRO_REAL_ESTATE_SCOUTING: 'pro-real-estate-scouting',
  BOOKING_REQUEST: 'booking_request',
  VACATION_QUESTION: 'vacation_question',
} as const;

interface MemberFields extends Partial<Pick<User, 'firstName' | 'lastName' | 'fullName' | 'gender' | 'hasPicture'>> {
  isAnonymous?: boolean;
}

export interface MessagingApiParticipant extends MemberFields {
  id?: string;
  vanity?: string | null;
  pictureUrl?: string;
  referrerCount?: number;
}

/** When the member is alone in a conversation, it holds only an empty vanity. */
export interface Correspondant extends MemberFields {
  uuid?: string;
  vanity: string;
  picture?: string;
  nbSponsors?: number;
}

export interface MessagingApiAd extends Partial<Pick<Classified, 'category' | 'type' | 'statusDetails'>> {
  id: string;
  slug?: string;
  title?: string;
  status?: string;
  address?: string;
  currency?: string;
  pictureUrl?: string;
  formattedPrice?: string;
  ownerId?: string;
  isOnlineBookingActivated?: boolean;
}

/** The short form of the ad that a conversation is about. */
export interface ConversationClassified extends MessagingApiAd {
  picture?: string;
  /** As it is shown: "450 €". */
  price?: string;
  /** The owner's uuid. */
  owner?: string;
  onlineBookingActivated?: boolean;
}

export interface MessagingApiConversation {
  id: string;
  title?: string | null;
  status?: string;
  createdAt: string;
  unreadMessageCount?: number;
  participants?: MessagingApiParticipant[] | null;
  /** Newest first. In a list, only the newest. */
  messages?: MessagingApiMessage[] | null;
  flags?: string[] | null;
  expectedReplier?: string | null;
  ad?: MessagingApiAd | null;
  cursorsRead?: { userId: string; cursorRead?: string | null }[] | null;
}

export interface Conversation {
  id: string;
  title: string;
  status?: string;
  isActive: boolean;
  createdAt: string;
  /** The time of its newest message. */
  updatedAt: string;
  correspondant: Correspondant;
  nbUnreadMessages: number;
  /** Oldest first. */
  messages: Message[];
  /** Those of `ConversationFlags`, and any other that the service sets. */
  flags: string[];
  /** The member who has been asked to reply. */
  expectedReplierId?: string;
  classified?: ConversationClassified;
  /** The last message that the correspondent has read. */
  cursorRead?: string;
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    Conversation: Partial<Conversation>;
  }
}
