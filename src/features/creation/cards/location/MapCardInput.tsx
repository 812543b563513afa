import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { AdMarker } from '@/domain/location/components/map/AdMarker';
import { getDeltas } from '@/domain/location/model/geometry';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { DEFAULT_LOCATION } from '@/domain/location/model/mapDefaults';
import { formatAddress } from '@/domain/location/model/pickedPlace';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { MapView } from '@/platform/map/MapView';
import { IconWarningTriangleOutline } from '@/theme/icons/icons';
import { IconMibbleError } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { Row } from '@/ui/layout/Row';
import { useModal } from '@/ui/sheet/useModal';
import { useFormFieldContext } from '../../binding/useFormFieldContext';
import { Card } from '../Card';
import { CardValue, type CardInputProps } from '../cardInput';
import { cardT } from '../texts';
import { AdLocationPicker } from './AdLocationPicker';
import { mapCardT as t } from './texts';

/** How the server says that an address isn't precise enough. */
const VAGUE_ADDRESS_KEYS = ['placeId', 'location.placeId'];

interface Props extends CardInputProps<LocationValue | undefined> {
  isEverywhereOptionEnable?: boolean;
  preciseLocationRequired?: boolean;
}

/** The place of an ad. One without an id, such as the member's own address, is shown from afar. */
export function MapCardInput(props: Props) {
  const { ref, title, icon, value, onChange, errorMessage, isRequired = true, isEverywhereOptionEnable } = props;
  const dispatch = useDispatch();
  const picker = useModal();
  const isAddressMandatory = useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY)?.isUsed;
  const isPrecise = !!isAddressMandatory && !!props.preciseLocationRequired;
  const refusal = useFormFieldContext()?.externalError;
  // The form only says that a place is missing. What is wrong with one, the service says.
  const error = value ? refusal : errorMessage;
  const isAddressVague = useTypedSelector((state) =>
    VAGUE_ADDRESS_KEYS.some((key) => ClassifiedCreationSelectors.violations(state)?.[key]),
  );

  function endPicking() {
    dispatch(ClassifiedCreationSlice.actions.resetViolations(VAGUE_ADDRESS_KEYS));
    picker.handleClose();
  }

  return (
    <>
      <Card
        {...{ ref, title, icon, isRequired }}
        errorMessage={isAddressVague ? undefined : error}
        buttonLabel={cardT(value?.id || value?.name ? 'edit' : 'add')}
        buttonAction={picker.open}
      >
        {!value && <CardValue />}
        {!!value?.name && <CardValue>{formatAddress(value)}</CardValue>}
        {isAddressVague ? <ErrorCard /> : value && <StillMap place={value} isPrecise={isPrecise} />}
      </Card>
      <AdLocationPicker
        {...{ title, value, onChange, isPrecise, isEverywhereOptionEnable }}
        isVisible={picker.isVisible}
        onBack={picker.handleClose}
        onAnswer={endPicking}
      />
    </>
  );
}

function StillMap({ place, isPrecise }: { place: LocationValue; isPrecise: boolean }) {
  const coordinate = place.coordinate ?? DEFAULT_LOCATION;
  const km = place.id ? place.radius || 1 : 500;
  return (
    <View style={[styles.frame, { height: isPrecise ? 290 : 180 }]}>
      <MapView
        style={StyleSheet.absoluteFill}
        region={{ ...coordinate, ...getDeltas(coordinate, km * 1000) }}
        scrollEnabled={false}
        zoomEnabled={false}
      >
        {!!place.name && <AdMarker markerProps={{ coordinate }} showCircle={isPrecise} />}
      </MapView>
      {isPrecise && <Tooltip />}
    </View>
  );
}

function Tooltip() {
  return (
    <View style={styles.tooltipPlace}>
      <View style={styles.arrow} />
      <View style={styles.tooltip}>
        <Text size="tiny" fontWeight={700} style={styles.tooltipText}>
          {t('tooltip')}
        </Text>
      </View>
    </View>
  );
}

function ErrorCard() {
  return (
    <>
      <Row align="center" gap={SPACING_8}>
        <IconWarningTriangleOutline size={16} color={COLORS.ERROR} />
        <Text role="alert" size="small" style={styles.error}>
          {t('fillPreciseAddress')}
        </Text>
      </Row>
      <InfoCard icon={<IconMibbleError size={80} />} title={t('infoCard.title')} text={t('infoCard.text')} />
    </>
  );
}

const { SPACING_8, SPACING_12 } = METRICS;

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden', backgroundColor: COLORS.GREY_1 },
  tooltipPlace: {
    position: 'absolute',
    bottom: '15%',
    left: SPACING_12,
    right: SPACING_12,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  // A square on its corner, half hidden by the label.
  arrow: { width: 10, height: 10, marginBottom: -6, backgroundColor: COLORS.BLACK, transform: [{ rotate: '45deg' }] },
  tooltip: { maxWidth: 280, padding: SPACING_8, borderRadius: 8, backgroundColor: COLORS.BLACK },
  tooltipText: { lineHeight: 16, textAlign: 'center', color: COLORS.WHITE },
  error: { flex: 1, color: COLORS.ERROR },
});
