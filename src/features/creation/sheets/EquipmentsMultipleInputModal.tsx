/*
 * Lets the user tick amenities in a sheet, or choose the single entry that stands for none. The
 * selection is a draft held by `useDraft`: ticking changes only the draft, and `onChange` gets it
 * when the form in the footer is confirmed. "None" is itself a code in the selection, and the two
 * ways of changing it, `toggleEquipment` and `chooseNone`, never leave it beside an amenity.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Equipment, EquipmentOptionsDict, EquipmentOptionsList } from '@/domain/classified/model/attributes/Equipment';
import { RadioButton } from '@/forms/choice/RadioButton';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { HorizontalSplitter } from '@/ui/layout/HorizontalSplitter';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { Checkbox } from '@/ui/toggle/Checkbox';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { SheetForm } from './SheetForm';
import { equipmentsT as t } from './texts';
import { useDraft } from './useDraft';

interface Props extends Omit<EditSheetProps, 'icon'> {
  value?: Equipment[] | null;
  onChange(selection: Equipment[]): void;
}

const NONE = Equipment.NO_EQUIPMENTS;
/**
 * "None" is taken out because it gets its own radio button under the splitter.
 */
const AMENITIES = EquipmentOptionsList.filter(({ value }) => value !== NONE);

function toggleEquipment(selection: Equipment[], code: Equipment) {
  // Dropping NONE here makes a first tick replace it: `[NONE]` with a pool ticked gives just the
  // pool. Unticking the last amenity leaves `others` empty, and the selection goes back to
  // `[NONE]` instead of to nothing.
  const others = selection.filter((one) => one !== NONE && one !== code);
  if (!selection.includes(code)) return [...others, code];
  return others.length ? others : [NONE];
}

/** Any number of amenities, or the one choice that says there are none. */
export function EquipmentsMultipleInputModal({ title, ref, value, onChange }: Props) {
  // A missing value opens with "none" chosen. An empty array is kept as it is, and then no control
  // is marked.
  const [selection, setSelection] = useDraft<Equipment[]>(value ?? [NONE]);
  // Starts from the selection passed in as `now`, not from the one this render was drawn with.
  const toggle = (code: Equipment) => setSelection((now) => toggleEquipment(now, code));
  const chooseNone = () => setSelection([NONE]);
  const noneLabel = EquipmentOptionsDict[NONE].label;

  return (
    <AdCreationModal ref={ref} title={title} footer={<SheetForm onConfirm={() => onChange(selection)} />}>
      {AMENITIES.map(({ value: code, label }) => (
        <Row key={code} label={label} onPress={() => toggle(code)}>
          <Checkbox aria-label={label} isActive={selection.includes(code)} onPress={() => toggle(code)} />
        </Row>
      ))}
      <HorizontalSplitter label={t('or')} style={styles.splitter} />
      <Row label={noneLabel} onPress={chooseNone}>
        <RadioButton aria-label={noneLabel} isSelected={selection.includes(NONE)} onChange={chooseNone} />
      </Row>
    </AdCreationModal>
  );
}

/** Widens its control for a finger. Screen readers and keys meet the control alone. */
function Row({ label, onPress, children }: { label: string; onPress(): void; children: ReactNode }) {
  // The text is hidden from screen readers because the control inside bears the same label, which
  // would otherwise be met twice.
  return (
    <RipplePressable
      role="none"
      accessible={false}
      tabIndex={-1}
      backgroundRippleColor={BackgroundRippleColor.WHITE}
      onPress={onPress}
      style={styles.row}
    >
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      {children}
    </RipplePressable>
  );
}

const { SPACING_8, SPACING_16, SPACING_24, GRID_56 } = METRICS;

/**
 * `minHeight` lets a row grow with a long or enlarged label, and `flex: 1` on the label pushes the
 * control to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: GRID_56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING_16,
    paddingHorizontal: SPACING_24,
  },
  label: { flex: 1, color: COLORS.BLACK },
  splitter: { marginHorizontal: SPACING_24, marginVertical: SPACING_8 },
});
