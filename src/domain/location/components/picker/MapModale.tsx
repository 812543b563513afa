/*
 * Arranges the search field and the body on one scrolling page, with the submit button as its
 * footer. The page takes its state from the context, so it works only below a `MapHost`;
 * `MapModale` supplies one and divides its props between the two.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { BackButton } from '@/ui/header/BackButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { MapBody, type MapBodyProps } from './MapBody';
import { useMapContext } from './MapContext';
import { MapHost, type MapHostProps } from './MapHost';
import { MapSearchbar } from './MapSearchbar';
import { MapSubmitButton } from './MapValidateButton';
import { mapModalT } from './texts';

interface PageProps extends MapBodyProps {
  title?: string;
  onNavigateBack(): void;
}

/** The picker's parts as a whole page, inside a `MapHost`. By default its field asks for a town. */
export function MapPage({ title, onNavigateBack, placeholder, ...body }: PageProps & { placeholder?: string }) {
  // Empty while no place is selected, and then the page has no footer. `Screen` is told not to
  // scroll because the `ScreenScrollView` within does so.
  const { formattedAddress } = useMapContext();
  return (
    <Screen
      title={title}
      left={<BackButton onBackAction={onNavigateBack} />}
      scrolls={false}
      footer={!!formattedAddress && <MapSubmitButton />}
    >
      <ScreenScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
        <MapSearchbar searchBarProps={{ placeholder }} />
        <MapBody {...body} />
      </ScreenScrollView>
    </Screen>
  );
}

/** Host and page in one, for the address of an ad. */
export const MapModale = memo(function MapModale(props: PageProps & Omit<MapHostProps, 'children'>) {
  // What isn't named here goes to `MapHost`, and from there into the context with the other
  // settings. A new prop for the page therefore has to be added both here and in the object passed
  // to `MapPage`.
  const { title, onNavigateBack, isEverywhereOptionEnable, radiusComponentProps, preciseLocationRequired, ...host } =
    props;
  return (
    <MapHost {...host}>
      <MapPage
        {...{ title, onNavigateBack, isEverywhereOptionEnable, radiusComponentProps, preciseLocationRequired }}
        placeholder={mapModalT(preciseLocationRequired ? 'vacationsRentalSearchPlaceholder' : 'searchPlaceholder')}
      />
    </MapHost>
  );
});

/**
 * The field and the body bring their own side margins; padding here would be added to them.
 */
const styles = StyleSheet.create({ content: { paddingHorizontal: 0 } });
