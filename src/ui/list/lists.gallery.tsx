import { StyleSheet, View } from 'react-native';
import { GalleryPage } from '../gallery/GalleryPage';
import { SampleRow } from '../gallery/SampleRow';
import { Specimen } from '../gallery/Specimen';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import { AnimatedListItem } from './AnimatedListItem';
import { Banner } from './Banner';
import { InfiniteList } from './InfiniteList';
import { List } from './List';

const TITLES = ['Vélo de ville', 'Table en chêne'];

const renderRow = (title: string, index: number) => (
  <AnimatedListItem index={index}>
    <SampleRow title={title} />
  </AnimatedListItem>
);
const Line = () => <View style={styles.line} />;

export default function ListsGallery() {
  const rows = { data: TITLES, renderRow, renderSeparator: Line, style: styles.tall };
  return (
    <GalleryPage title="Lists">
      <Specimen name="Banners">
        <Banner center>Annonce publiée</Banner>
        <Banner type="info" actionText="Voir">
          Un nouveau message
        </Banner>
        <Banner type="warning">Profil incomplet</Banner>
      </Specimen>
      <Specimen name="Failed">
        <List data={TITLES} errorMessage="Une erreur est survenue" onRefresh={() => {}} />
      </Specimen>
      <Specimen name="Loading">
        <List />
        <List renderHeader={<Text>En-tête</Text>} renderPlaceHolder={<View style={styles.skeleton} />} />
      </Specimen>
      <Specimen name="Empty">
        <List data={[]} emptyListText="Aucun résultat" style={styles.short} />
      </Specimen>
      <Specimen name="Horizontal">
        <List horizontal data={Object.values(TAG_THEMES)} renderRow={(theme) => <Tag tagTheme={theme} isRound />} />
      </Specimen>
      <Specimen name="Refreshing, next page loading">
        <List {...rows} isLoading onRefresh={() => {}} />
        <InfiniteList {...rows} isNextPageLoading />
      </Specimen>
      <Specimen name="Last page">
        <InfiniteList {...rows} currentPage={2} nextPage={2} endListText="C’est tout !" />
      </Specimen>
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  short: { minHeight: 48 },
  tall: { minHeight: 230, maxHeight: 230 },
  line: { height: 1, backgroundColor: COLORS.GREY_1 },
  skeleton: { height: 48, borderRadius: 8, backgroundColor: COLORS.GREY_1 },
});
