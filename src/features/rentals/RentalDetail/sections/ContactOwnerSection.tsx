import { View, type ViewProps } from 'react-native';
import { useDispatch } from 'react-redux';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { GenericProfileCardSmall } from '@/domain/members/components/profileCard/GenericProfileCardSmall';
import { ProfileCardSmallLoading } from '@/domain/members/components/profileCard/ProfileCardSmall';
import { navigateToRLXContactFunnel } from '@/navigation/destinations/messaging';
import { METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { SectionTitle, Separator } from '../../sectionLayout';
import { useOwner, useRental } from '../useRental';

/** The vacation service tells no gender: a host without a picture has the man's. */
export const OwnerAvatar = ({ url, size }: { url?: string; size: number }) => (
  <Avatar person={{ gender: 'male', pictureUrl: url }} size={size} />
);

export function ContactOwnerSection(container: ViewProps) {
  const dispatch = useDispatch();
  const { rental, isLoading } = useRental();
  const { owner, profileInfo } = useOwner();

  return (
    <View {...container}>
      <Column gap={METRICS.SPACING_16}>
        <SectionTitle>{t('contactOwner.title')}</SectionTitle>
        {!owner && isLoading ? (
          <ProfileCardSmallLoading />
        ) : (
          <GenericProfileCardSmall
            avatarComponent={<OwnerAvatar url={owner?.avatarUrl} size={METRICS.GRID_48} />}
            name={owner?.fullName ?? ''}
            commonRelations={profileInfo?.commonRelations}
            reviews={profileInfo?.reviews}
            yearOfRegistration={profileInfo?.yearOfRegistration}
            sponsorsCount={profileInfo?.sponsorsCount}
            isProfileVerified={!!profileInfo?.isProfileVerified}
          />
        )}
        <FullWidthButton
          type="secondary"
          size="medium"
          hasHaptic
          isDisabled={!rental}
          text={t('contactOwner.contact')}
          onPress={() => rental && dispatch(navigateToRLXContactFunnel({ classified: rental }))}
        />
      </Column>
      <Separator />
    </View>
  );
}
