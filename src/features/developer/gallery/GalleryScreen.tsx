/*
 * Shows one page of specimens or the list of them all, depending on the route's page parameter.
 * The rows of the list and the openPage given to a page both dispatch navigateToGallery, which
 * pushes another GALLERY route, so going back returns to the page before.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { useLoadedView, type LoadView } from '@/ui/useLoadedView';
import { galleryPages } from './galleryPages';
import { navigateToGallery } from './navigateToGallery';

/** Every shared component in all its states: for the eye, and for the journeys that drive them. */
export default function GalleryScreen() {
  const page = useNavigationParam('GALLERY', 'page') ?? '';
  // A name that matches no page finds no loader, and the list is shown in its place.
  const load = galleryPages[page];
  return load ? <LoadedPage page={page} load={load} /> : <Contents />;
}

function LoadedPage({ page, load }: { page: string; load: LoadView }) {
  const dispatch = useDispatch();
  // While there is no view yet nothing is drawn, the test ID included: a journey that finds
  // gallery-buttons finds a loaded page.
  const { View: Page } = useLoadedView(load);
  return (
    Page && (
      <View testID={`gallery-${page}`} style={styles.page}>
        <Page openPage={(other: string) => dispatch(navigateToGallery(other))} />
      </View>
    )
  );
}

function Contents() {
  const dispatch = useDispatch();
  return (
    <GalleryPage title="Gallery">
      {Object.keys(galleryPages)
        .sort()
        .map((page) => (
          <Pressable key={page} role="button" onPress={() => dispatch(navigateToGallery(page))} style={styles.row}>
            <Text>{page}</Text>
          </Pressable>
        ))}
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { paddingVertical: METRICS.SPACING_4, color: COLORS.BLACK },
});
