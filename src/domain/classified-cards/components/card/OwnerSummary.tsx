import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import type { CardUser } from '@/domain/members/components/card/UserCardViewContext';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { METRICS } from '@/theme/tokens';

interface Props {
  user: CardUser;
  isNameTruncated?: boolean;
  isAnonymous?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The face and the name above an ad. A touch goes through to the card. */
export function OwnerSummary({ style, ...props }: Props) {
  return (
    <View style={[styles.line, style]}>
      <BaseCardView {...props} disabled hideGamificationStatus imageSize={METRICS.GRID_24} style={styles.owner}>
        <UserCardViews.FullName size={12} fontWeight={400} />
      </BaseCardView>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginBottom: METRICS.SPACING_4, pointerEvents: 'none' },
  owner: { minHeight: METRICS.GRID_24, paddingVertical: 0 },
});
