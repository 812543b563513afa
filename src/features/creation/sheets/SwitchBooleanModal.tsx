import { StyleSheet } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { ControlledToggleSwitch, type ToggleSwitchRowProps } from '@/ui/toggle/ControlledToggleSwitch';
import { SheetForm } from './SheetForm';
import { Tip, type TipProps } from './Tip';
import { useDraft } from './useDraft';

interface Props extends EditSheetProps, Pick<ToggleSwitchRowProps, 'label' | 'tagTheme'> {
  value: boolean;
  onChange(isOn: boolean): void;
  description?: string;
  tip?: TipProps;
}

/** A switch whose state counts only once it is confirmed. */
export function SwitchBooleanModal({ title, icon, ref, value, onChange, label, description, tagTheme, tip }: Props) {
  const [isOn, setOn, markConfirmed] = useDraft(value);

  function confirm() {
    markConfirmed();
    onChange(isOn);
  }

  return (
    <AdCreationModal ref={ref} title={title} icon={icon}>
      <SheetForm onConfirm={confirm}>
        {tip && <Tip style={styles.tip} {...tip} />}
        <ControlledToggleSwitch label={label} desc={description} tagTheme={tagTheme} value={isOn} onToggle={setOn} />
      </SheetForm>
    </AdCreationModal>
  );
}

const styles = StyleSheet.create({ tip: { marginBottom: METRICS.SPACING_8 } });
