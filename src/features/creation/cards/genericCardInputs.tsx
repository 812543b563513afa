import { EquipmentOptionsList, type Equipment } from '@/domain/classified/model/attributes/Equipment';
import type { DateParts } from '@/forms/rules/DateParts';
import { SelectInputModal, type SelectOption } from '@/forms/select/SelectInputModal';
import { IncrementalNumberInputModal } from '../sheets/counterSheets';
import { DateInputModal } from '../sheets/DateInputModal';
import { EquipmentsMultipleInputModal } from '../sheets/EquipmentsMultipleInputModal';
import { SwitchBooleanModal } from '../sheets/SwitchBooleanModal';
import { TextInputModal } from '../sheets/TextInputModal';
import { TextInputNumberModal } from '../sheets/TextInputNumberModal';
import { cardInput, toSwitchProps, type CardDefinition, type Toggle } from './cardInput';
import { toggleT } from './texts';

const withUnit = (count: number, unit?: string) => (unit ? `${count} ${unit}` : `${count}`);

/** An emptied number is handed on as 0, which counts as none. */
export const GenericNumberCardInput = cardInput<number, { unit?: string }>({
  renderValue: ({ value, unit }) => (value ? withUnit(value, unit) : null),
  renderSheet: ({ value, onChange, ...props }, ref) => (
    <TextInputNumberModal
      {...props}
      ref={ref}
      value={value ? String(value) : ''}
      onChange={(digits) => onChange(Number(digits))}
    />
  ),
});

interface Counter {
  unit?: string;
  minValue?: number;
  maxValue?: number;
  inputPlaceholder?: string;
}

export const GenericIncrementalNumberCardInput = cardInput<number, Counter>({
  renderValue: ({ value, unit }) => (value == null ? null : withUnit(value, unit)),
  renderSheet: (props, ref) => (
    <IncrementalNumberInputModal {...props} ref={ref} placeholder={props.inputPlaceholder} />
  ),
});

/** Picking the marked option again empties an optional field, and leaves a required one as it is. */
export const selectCard: CardDefinition<string | undefined, { options: readonly SelectOption<string>[] }> = {
  renderValue: ({ value, options }) => (value ? (options.find((option) => option.value === value)?.label ?? '') : null),
  renderSheet({ title, options, value, isRequired, onChange }, ref) {
    function pick(picked: string) {
      if (picked !== value) onChange(picked);
      else if (isRequired) ref.current?.close();
      else onChange(undefined);
    }
    return <SelectInputModal ref={ref} title={title} options={options} value={value} onChange={pick} />;
  },
};

export const GenericSelectCardInput = cardInput(selectCard);

export const dateCard: CardDefinition<DateParts | undefined> = {
  renderValue: ({ value }) => value && `${value.day.padStart(2, '0')}/${value.month.padStart(2, '0')}/${value.year}`,
  renderSheet: (props, ref) => <DateInputModal {...props} ref={ref} />,
};

export const GenericTextCardInput = cardInput<string, { maxLength?: number; fieldPlaceholder?: string }>({
  renderValue: ({ value }) => value || null,
  renderSheet: (props, ref) => (
    <TextInputModal
      {...props}
      ref={ref}
      isMultiline={false}
      returnKeyType="done"
      placeholder={props.fieldPlaceholder || props.title}
    />
  ),
});

export const GenericToggleCardInput = cardInput<Toggle, { label?: string }>({
  renderValue: ({ value }) => toggleT(value?.isChecked ? 'labelOk' : 'labelKo'),
  cardProps: () => ({ titleNumberOfLines: 3, errorMessage: undefined }),
  renderSheet: (props, ref) => <SwitchBooleanModal {...toSwitchProps(props)} ref={ref} label={props.label} />,
});

export const EquipmentsSelectMultipleCardInput = cardInput<Equipment[]>({
  renderValue({ value }) {
    if (!value?.length) return null;
    const chosen = EquipmentOptionsList.filter((option) => value.includes(option.value));
    return chosen.map(({ label }) => label).join(' - ');
  },
  renderSheet: (props, ref) => <EquipmentsMultipleInputModal {...props} ref={ref} />,
});
