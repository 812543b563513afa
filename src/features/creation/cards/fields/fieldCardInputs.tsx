import { optionsOf } from '@/core/wireEnum';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import { SelectInputModal } from '@/forms/select/SelectInputModal';
import { MinimumNightsModal } from '../../sheets/counterSheets';
import { SwitchBooleanModal } from '../../sheets/SwitchBooleanModal';
import { TextInputModal } from '../../sheets/TextInputModal';
import { asSwitch, cardInput, type Toggle } from '../cardInput';
import { dateCard } from '../genericCardInputs';
import { advantageT, canvassingT, descriptionT, minimumStayT, roomatesT } from './texts';

const ADVANTAGES = optionsOf([Advantage.EXCLUSIVE, Advantage.DISCOUNT, Advantage.PRIORITY, Advantage.NONE], advantageT);

export const AdvantageCardInput = cardInput<Advantage>({
  shows: ({ value }) => (value ? (ADVANTAGES.find((one) => one.value === value)?.label ?? advantageT('none')) : null),
  sheet: (props, ref) => (
    <SelectInputModal {...props} ref={ref} title={advantageT('modalTitle')} options={ADVANTAGES} />
  ),
});

export const CanvassingCardInput = cardInput<Toggle>({
  shows: ({ value }) => (value?.isChecked == null ? null : canvassingT(value.isChecked ? 'enabled' : 'disabled')),
  sheet: (props, ref) => (
    <SwitchBooleanModal
      {...asSwitch(props)}
      ref={ref}
      label={canvassingT('enabled')}
      description={canvassingT('description')}
    />
  ),
});

export const RoomatesCardInput = cardInput<Toggle>({
  shows: ({ value }) => (value?.isChecked == null ? null : roomatesT(value.isChecked ? 'labelOk' : 'labelKo')),
  card: () => ({ title: roomatesT('title'), errorMessage: undefined }),
  sheet: (props, ref) => (
    <SwitchBooleanModal {...asSwitch(props)} ref={ref} title={roomatesT('title')} label={roomatesT('label')} />
  ),
});

export const DateCardInput = cardInput(dateCard);

export const DescriptionCardInput = cardInput<string>({
  shows: ({ value }) => value || null,
  sheet: (props, ref) => (
    <TextInputModal
      {...props}
      ref={ref}
      value={props.value || descriptionT('defaultValue')}
      placeholder={descriptionT('placeholder')}
    />
  ),
});

export const DefaultMinimumNightsCardInput = cardInput<number>({
  shows: ({ value }) => (value ? minimumStayT('value', { count: value }) : null),
  sheet: (props, ref) => <MinimumNightsModal {...props} ref={ref} />,
});
