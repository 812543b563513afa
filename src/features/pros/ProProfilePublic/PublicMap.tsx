import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProProfileLocation } from '@/domain/members/model/pro/ProProfile';
import { ProfileLocation, ProProfileMapModal } from '@/domain/pros/components/profile/locationMaps';
import { proT } from '@/domain/pros/texts';
import { METRICS } from '@/theme/tokens';
import { LabelledFact } from './LabelledFact';
import { t } from './texts';

export function PublicMap({ location }: { location: ProProfileLocation }) {
  const [isEnlarged, setEnlarged] = useState(false);
  return (
    <View style={styles.block}>
      <ProfileLocation location={location} setMapModalVisible={setEnlarged} />
      {!!location.city && <LabelledFact label={t('proLocation')} value={location.city} />}
      {!!location.radius && <LabelledFact label={proT('radiusTitle')} value={`${location.radius} km`} />}
      <ProProfileMapModal location={location} isVisible={isEnlarged} setModalVisible={setEnlarged} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: METRICS.SPACING_12 } });
