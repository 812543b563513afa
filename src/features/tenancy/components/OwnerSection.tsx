/*
 * Shows the owner of a rental under a title, with a profile summary from the store. Mounting the
 * section requests the summary, and the status of that request decides between a placeholder and
 * the card. The owner's identity comes from the ad, so the card can be drawn even if the request
 * fails.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Person } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ClassifiedOwner } from '@/domain/classified/model/records/NewClassified';
import { ProfileCardSmall, ProfileCardSmallLoading } from '@/domain/members/components/profileCard/ProfileCardSmall';
import { ProfileInfoSelectors, ProfileInfoSlice } from '@/domain/members/store/ProfileInfoSlice';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';

/**
 * Names that the ad lacks become empty strings.
 */
export const ownerToPerson = ({ uuid, avatarUrl, firstName = '', lastName = '' }: ClassifiedOwner): Person => ({
  id: uuid,
  pictureUrl: avatarUrl,
  firstName,
  lastName,
  gender: 'male',
});

interface Props {
  title: string;
  owner: ClassifiedOwner;
  hidesReviews?: boolean;
}

/** A rental's owner. It asks for their summary, and does without when none comes. */
export function OwnerSection({ title, owner, hidesReviews }: Props) {
  const dispatch = useDispatch();
  const id = owner.uuid;
  const summary = useTypedSelector((state) => ProfileInfoSelectors.profileInfo(state, { id }));
  const status = useTypedSelector((state) => ProfileInfoSelectors.requestProfileInfoStatus(state, { id }));
  // Asks again when the section is given another owner. void keeps the effect from returning what
  // dispatch returns, which React would take for a cleanup.
  useEffect(() => void dispatch(ProfileInfoSlice.actions.requestProfileInfo({ id })), [dispatch, id]);

  // No status yet counts as loading, since the first render comes before the effect. After a
  // failure a missing summary spreads to nothing, and the person, set last, still fills the card.
  return (
    <Column gap={METRICS.SPACING_16}>
      <Text role="heading" size="h6" fontWeight={700} style={styles.title}>
        {title}
      </Text>
      {!status || status === 'PENDING' ? (
        <ProfileCardSmallLoading />
      ) : (
        <ProfileCardSmall
          {...summary}
          reviews={hidesReviews ? undefined : summary?.reviews}
          person={ownerToPerson(owner)}
        />
      )}
    </Column>
  );
}

const styles = StyleSheet.create({ title: { color: COLORS.BLACK } });
