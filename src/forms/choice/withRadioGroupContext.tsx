import { createContext, use, type ComponentType } from 'react';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';

interface Group {
  selectedVal: unknown;
  setSelectedVal(value: unknown): void;
}

export const RadioButtonGroupContext = carryIntoSheets(createContext<Group | undefined>(undefined));

/** Makes a control one option of the radio group around it. Outside a group it stays as it is. */
export function withRadioGroupContext<Props extends { isSelected?: boolean }>(Control: ComponentType<Props>) {
  return function RButton(props: Props & { value?: unknown }) {
    const group = use(RadioButtonGroupContext);
    if (!group) return <Control {...props} />;
    const { value } = props;
    return <Control {...props} isSelected={value === group.selectedVal} onChange={() => group.setSelectedVal(value)} />;
  };
}
