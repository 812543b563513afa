/*
 * Shows the name of a chosen place in a text input that cannot be typed in, and opens a map picker
 * over the screen when pressed. The caller owns the value and supplies the picker as `MapModal`. A
 * choice goes from the picker straight to the caller's `onChange`, which does not close the map;
 * closing is up to `goBackAction` or the system's back.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Keyboard } from '@/platform/input/Keyboard';
import { COLORS } from '@/theme/tokens';
import { LayerPortal } from '@/ui/sheet/engine/LayerPortal';
import { useModal } from '@/ui/sheet/useModal';
import { TextInput, type TextInputProps } from '../text/TextInput';
import { AutoCompleteRecentLocationType } from './AutoCompleteRecentLocationType';
import type { MapModalProps } from './MapModalProps';
import { NO_RADIUS_MODE, RADIUS_MODE } from './radiusModes';
import { t } from './texts';

/**
 * The picker's props that the caller may set. The radius modes, the zone's texts and the way back
 * are left out, as they are decided here.
 */
type MapPropName =
  | 'value'
  | 'onChange'
  | 'provider'
  | 'searchType'
  | 'autoCompleteRecentLocationType'
  | 'radiusPredefinedValues';

export interface LocationWithMapInputProps<Place, SearchTypes>
  extends
    Omit<TextInputProps, 'value' | 'onChange' | 'onPress' | 'editable'>,
    Pick<MapModalProps<Place, SearchTypes>, MapPropName> {
  /** The picker, which belongs to the location feature. */
  MapModal: ComponentType<MapModalProps<Place, SearchTypes>>;
}

/**
 * A function, so that the texts are looked up while rendering and not once when the module loads.
 */
const interventionZone = () => ({
  radiusText: t('interventionZone'),
  resetRadiusText: t('noExteriorIntervention'),
  minRadius: 0,
});

/** The name of a place, chosen with its radius on a map over the whole screen. Any other prop is the text input's. */
export function LocationWithMapInput<Place extends { name: string }, SearchTypes>({
  MapModal,
  value,
  onChange,
  provider,
  searchType,
  autoCompleteRecentLocationType = AutoCompleteRecentLocationType.OTHER,
  radiusPredefinedValues,
  ...input
}: LocationWithMapInputProps<Place, SearchTypes>) {
  const { isVisible, open, handleClose } = useModal();

  function openMap() {
    // The keyboard of another field would cover the map.
    Keyboard.dismiss();
    open();
  }

  // The input's own props are spread first, so none can undo `editable={false}` or the press. The
  // map is mounted only while visible, so a picker's local state starts afresh at each opening.
  // Outside `PRO_EDITION` the spread is of `false`, which adds no props: the zone's texts and
  // `minRadius` are then absent, not empty.
  return (
    <>
      <TextInput {...input} value={value?.locationValue.name ?? ''} editable={false} onPress={openMap} />
      {isVisible && (
        <LayerPortal isModal label={input.label ?? input.placeholder} onBack={handleClose}>
          <View style={styles.map}>
            <MapModal
              {...{ value, onChange, provider, searchType, autoCompleteRecentLocationType, radiusPredefinedValues }}
              {...(autoCompleteRecentLocationType === AutoCompleteRecentLocationType.PRO_EDITION && interventionZone())}
              radiusMode={RADIUS_MODE.UI_ONLY}
              zeroRadiusMode={NO_RADIUS_MODE.NONE}
              goBackAction={handleClose}
            />
          </View>
        </LayerPortal>
      )}
    </>
  );
}

const styles = StyleSheet.create({ map: { flex: 1, backgroundColor: COLORS.WHITE } });
