/*
 * Reduces an ad to one line of address, with a map above it where a point is known. It first
 * settles which text may be told, the place's own name or the town, leaves early when there is
 * none, and only then looks at the coordinates. These feed both the map and the Address line,
 * while a hidden street also turns off opening in another application.
 */
import { StyleSheet } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isCategoryIn, VacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { AdMarker } from '@/domain/location/components/map/AdMarker';
import { getDeltas } from '@/domain/location/model/geometry';
import { MapView } from '@/platform/map/MapView';
import { COLORS, METRICS } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { classifiedDetailT as t } from '../texts';
import { Address } from './Address';

/** Where children are looked after, and guests sleep: the author was promised that the place stays approximate. */
const WITHOUT_STREET = [CategoryEnum.SERVICE_BABYSITTING, ...VacationArray];

/** Where the ad is. During its early access only priority tenants are told. */
export function ClassifiedAddressSection({ displayMap }: { displayMap?: boolean }) {
  const { category, type, city, zip, location, isTenantPackActive } = useClassifiedContext().newClassified ?? {};
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);

  const isStreetHidden = isCategoryIn(WITHOUT_STREET, category);
  // Paris with 75011 gives "Paris (75011)", Paris alone stays "Paris", and a postcode without a
  // town gives nothing.
  const town = city && zip ? `${city} (${zip})` : city;
  // What is looked for in "Bretagne" lies in no town, and gives away no one's street.
  const isPlaceNamed = !isStreetHidden || (type === ClassifiedsTypes.RESEARCHES_TYPE && !town);
  // An empty name falls through to the town, as does the name of a place whose street is hidden.
  const address = (isPlaceNamed && location?.name) || town;
  // This return has to stay below both hooks, since React needs the same hooks on each render.
  if ((isTenantPackActive && !isPriorityTenant) || !category || !address) return null;

  const { latitude, longitude } = location?.coordinate ?? {};
  // A 0 counts as missing, so latitude 0 with longitude 2 gives no map, and Address gets no
  // coordinates.
  const coordinate = latitude && longitude ? { latitude, longitude } : undefined;

  return (
    <Section title={t('addressSection.title')}>
      {!!displayMap && !!coordinate && (
        <MapView
          initialRegion={{ ...coordinate, latitudeDelta: 0.1, longitudeDelta: 0.1 }}
          region={{ ...coordinate, ...getDeltas(coordinate, (location?.radius || 1) * 1000) }}
          scrollEnabled={false}
          maxZoomLevel={13}
          style={styles.map}
        >
          <AdMarker markerProps={{ coordinate }} showCircle />
        </MapView>
      )}
      <Address address={address} {...coordinate} category={category} enableOpenInApp={!isStreetHidden} />
    </Section>
  );
}

const styles = StyleSheet.create({
  map: { height: 140, marginBottom: METRICS.SCALED.SPACING_16, borderRadius: 8, backgroundColor: COLORS.GREY_1 },
});
