import { StyleSheet } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AdMarker } from '@/domain/location/components/map/AdMarker';
import { getDeltas } from '@/domain/location/model/geometry';
import { MapView } from '@/platform/map/MapView';
import { COLORS, METRICS } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { classifiedDetailT as t } from '../texts';
import { Address } from './Address';

/** Where the ad is. During its early access only priority tenants are told. */
export function ClassifiedAddressSection({ displayMap }: { displayMap?: boolean }) {
  const { category, city, zip, location, isTenantPackActive } = useClassifiedContext().newClassified ?? {};
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);

  // The street where children are looked after is never written.
  const isBabysitting = category === CategoryEnum.SERVICE_BABYSITTING;
  const town = city && zip ? `${city} (${zip})` : city;
  const address = (!isBabysitting && location?.name) || town;
  if ((isTenantPackActive && !isPriorityTenant) || !category || !address) return null;

  const { latitude, longitude } = location?.coordinate ?? {};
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
      <Address address={address} {...coordinate} category={category} enableOpenInApp={!isBabysitting} />
    </Section>
  );
}

const styles = StyleSheet.create({
  map: { height: 140, marginBottom: METRICS.SCALED.SPACING_16, borderRadius: 8, backgroundColor: COLORS.GREY_1 },
});
