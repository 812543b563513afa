import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateToProProfilePublicScreen } from '@/navigation/destinations/proProfile';
import { METRICS } from '@/theme/tokens';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import type { ProProfileSearchItem } from '../../model/ProProfileSearch';
import { EmptyProProfileCard } from './EmptyProProfileCard';
import { ProProfileSearchCard } from './ProProfileSearchCard';

const ROW_HEIGHT = 140;
const NB_PLACEHOLDERS = 10;

const keyOf = ({ profileId }: ProProfileSearchItem) => profileId;

interface Props extends Omit<PagedListProps<ProProfileSearchItem>, 'keyOf' | 'row'> {
  /** What the page that a card opens reports as its origin. */
  trackingOrigin?: string;
  /** False when the entries have neither address nor rating. */
  isComplete?: boolean;
}

/** Professionals' cards, which open their pages. They turn into placeholders for a reload, and stay for a next page. */
export function ProProfileList({ trackingOrigin, isComplete, skeleton, empty, ...paged }: Props) {
  const dispatch = useDispatch();
  const isReloading = paged.list.status === 'PENDING';

  const placeholder = (key?: number) => (
    <EmptyProProfileCard
      key={key}
      width="100%"
      height={ROW_HEIGHT}
      isComplete={isComplete}
      style={[styles.flush, isComplete === false && styles.lowered]}
    />
  );
  const card = (proProfile: ProProfileSearchItem) => (
    <ProProfileSearchCard
      proProfile={proProfile}
      onPress={() => dispatch(navigateToProProfilePublicScreen(proProfile.profileId, { trackingOrigin }))}
      style={styles.card}
    />
  );
  const loadingRows = skeleton ?? Array.from({ length: NB_PLACEHOLDERS }, (_, index) => placeholder(index));

  return (
    <PagedList
      keyOf={keyOf}
      row={(proProfile) => (isReloading ? placeholder() : card(proProfile))}
      skeleton={loadingRows}
      // A pull empties a search before its answer comes: that isn't "nobody" yet.
      empty={isReloading ? loadingRows : empty}
      onEndReachedThreshold={1}
      {...paged}
    />
  );
}

const styles = StyleSheet.create({
  // Cards and placeholders take turns in the same rows: of one height, they move nothing.
  card: { minHeight: ROW_HEIGHT, paddingVertical: METRICS.SPACING_12 },
  flush: { marginTop: 0 },
  // The short drawing fills only the top of its box, and the card stands in the middle of its row.
  lowered: { top: METRICS.SCALED.SPACING_16 },
});
