import { useTypedSelector } from '@/core/useTypedSelector';
import type { RlxClassified } from '@/domain/bookings/model/rental/RlxClassified';
import { GenericProfileCardSmall } from '@/domain/members/components/profileCard/GenericProfileCardSmall';
import { ProfileInfoSelectors } from '@/domain/members/store/ProfileInfoSlice';
import { Avatar } from '@/ui/avatar/Avatar';

/** The rental's screen has asked for the host's summary. */
export function HostCard({ owner: { id, fullName, avatarUrl } }: Pick<RlxClassified, 'owner'>) {
  const summary = useTypedSelector((state) => ProfileInfoSelectors.profileInfo(state, { id }));
  return (
    <GenericProfileCardSmall
      {...summary}
      name={fullName}
      avatarComponent={<Avatar size={64} person={{ gender: 'male', pictureUrl: avatarUrl }} />}
    />
  );
}
