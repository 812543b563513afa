import type { StyleProp, ViewStyle } from 'react-native';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import type { RequestRow } from './useReviewRequests';

export function SponsorRow({
  user,
  hasPendingReviewRequest,
  onAsk,
  style,
}: RequestRow & { style?: StyleProp<ViewStyle> }) {
  return (
    <BaseCardView
      user={user}
      disabled={hasPendingReviewRequest}
      onPress={onAsk}
      renderRightComponent={() => (
        <UserCardViews.ProProfileRequestReview hasPendingReviewRequest={hasPendingReviewRequest} onPress={onAsk} />
      )}
      style={style}
    >
      <UserCardViews.FullName />
      <UserCardViews.UserRelationShip />
    </BaseCardView>
  );
}
