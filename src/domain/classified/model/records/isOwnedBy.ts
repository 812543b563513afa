import type { User } from '@/core/member/User';
import type { Classified } from './Classified';

/** Opened from its publication or a conversation, an ad first comes as a record that knows its owner by uuid alone. */
export const isOwnedBy = ({ vanity, uuid }: Partial<User>, { user, owner }: Partial<Classified> = {}) =>
  user?.vanity ? user.vanity === vanity : !!owner?.uuid && owner.uuid === uuid;
