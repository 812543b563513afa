import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  PendingSponsorshipsSelectors,
  PendingSponsorshipsSlice,
} from '@/domain/network/store/PendingSponsorshipsSlice';
import { HighFiveDrawing } from '@/theme/illustrations/illustrations';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { PauseAfterRemoval } from '@/ui/list/PauseAfterRemoval';
import { PagedList } from '@/ui/list/PagedList';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { SponsorshipToConfirmListItem } from '../requests/SponsorshipToConfirmListItem';
import { RowLine } from '../TabSection';
import { t } from './texts';

const PER_PAGE = 10;

const { requestPendingSponsorships } = PendingSponsorshipsSlice.actions;

/** All the requests that await the member's answer. */
export default function PotentialRefereesListScreen() {
  const dispatch = useDispatch();
  const list = useTypedSelector(PendingSponsorshipsSelectors.paged);
  const currentPage = useTypedSelector(PendingSponsorshipsSelectors.currentPage) ?? 0;
  const readCount = useTypedSelector(PendingSponsorshipsSelectors.readCount);

  const loadFirst = () => dispatch(requestPendingSponsorships({ itemsPerPage: PER_PAGE }));
  useEffectOnce(loadFirst, []);

  // An answered request shifts the service's pages, and the tab below loads smaller ones: the next would skip some.
  const nextPage =
    readCount === currentPage * PER_PAGE
      ? { itemsPerPage: PER_PAGE, page: currentPage + 1 }
      : { itemsPerPage: readCount + PER_PAGE };

  const title = (
    <Text
      role="heading"
      size={IS_NARROW ? 'small' : 'regular'}
      fontWeight={600}
      numberOfLines={2}
      // Two lines must fit the bar.
      maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
      style={styles.title}
    >
      {t('title')}
    </Text>
  );

  return (
    <ScreenFrame>
      <Header hasBorder left={<BackButton />} center={title} />
      <PauseAfterRemoval ids={list.items?.map(({ id }) => id)} status={list.status}>
        <PagedList
          testID="request_list"
          list={list}
          load={(which) => (which === 'first' ? loadFirst() : dispatch(requestPendingSponsorships(nextPage)))}
          keyOf={({ id }) => id}
          row={(sponsorship, position) => (
            <SponsorshipToConfirmListItem sponsorship={sponsorship} position={position} />
          )}
          separator={RowLine}
          empty={list.status !== 'PENDING' && <EmptyContent icon={<HighFiveDrawing />} description={t('emptyList')} />}
          style={PAGE_COLUMN}
        />
      </PauseAfterRemoval>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: METRICS.SPACING_56, lineHeight: 20, textAlign: 'center', color: COLORS.BLACK },
});
