import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { Separator } from '@/ui/layout/Separator';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import type { CardUser } from './card/UserCardViewContext';
import { SeeMoreButton } from './SeeMoreButton';

/** The thin line between two member cards. */
export const UserRowSeparator = () => <Separator style={styles.separator} />;

export function UserRowsLoading({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  return (
    <Skeleton style={style}>
      {Array.from({ length: count }, (_, index) => (
        <View key={`userRowContentLoader${index}`} testID="user_row_placeholder" style={styles.placeholder}>
          <Bone width={40} height={40} radius={20} />
          <View style={styles.bars}>
            <Bone width="60%" height={12} />
            <Bone width="40%" height={8} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
}

interface Props<Member> {
  users?: readonly Member[];
  userCardViewComponent(user: Member, index: number): ReactNode;
  /** Also the number of placeholders. */
  nbItemToFirstShow?: number;
  isFetching?: boolean;
  shouldDisplaySeparator?: boolean;
  keyExtractor?(user: Member): string;
  /** Gives the list its see-more button. */
  bottomActionFunction?(): unknown;
  bottomActionLabel?: string;
  bottomActionText?: string;
}

/** The first members of a list. It doesn't scroll by itself. */
export function UsersList<Member extends CardUser>({
  users = [],
  userCardViewComponent,
  nbItemToFirstShow = 5,
  isFetching = false,
  shouldDisplaySeparator = true,
  keyExtractor,
  bottomActionFunction,
  bottomActionLabel = '',
  bottomActionText = '',
}: Props<Member>) {
  return (
    <View>
      {isFetching ? (
        <UserRowsLoading count={nbItemToFirstShow} />
      ) : (
        users.slice(0, nbItemToFirstShow).map((user, index) => (
          <Fragment key={keyExtractor?.(user) ?? user.vanity ?? `NoKeyFound${index}`}>
            {shouldDisplaySeparator && index > 0 && <UserRowSeparator />}
            {userCardViewComponent(user, index)}
          </Fragment>
        ))
      )}
      {bottomActionFunction && (
        <SeeMoreButton action={bottomActionFunction} label={bottomActionLabel} text={bottomActionText} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  separator: { marginVertical: 0, marginHorizontal: 0 },
  placeholder: { flexDirection: 'row', alignItems: 'center', height: METRICS.GRID_64, gap: METRICS.SPACING_16 },
  bars: { flex: 1, gap: METRICS.SPACING_8 },
});
