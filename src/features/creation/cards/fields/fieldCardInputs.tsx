/*
 * Defines cards that consist of no more than a text for the value and a sheet to edit it. Each
 * definition goes to `cardInput`, which passes the field's props to both parts. A null from
 * `renderValue` makes the card read as not filled in, so the definitions take care to tell an
 * unset value from a negative one.
 */
import { optionsOf } from '@/core/wireEnum';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import { SelectInputModal } from '@/forms/select/SelectInputModal';
import { MinimumNightsModal } from '../../sheets/counterSheets';
import { SwitchBooleanModal } from '../../sheets/SwitchBooleanModal';
import { TextInputModal } from '../../sheets/TextInputModal';
import { cardInput, toSwitchProps, type Toggle } from '../cardInput';
import { dateCard } from '../genericCardInputs';
import { advantageT, canvassingT, descriptionT, minimumStayT, roomatesT } from './texts';

// The cards of single fields that need no component around their definition.

const ADVANTAGES = optionsOf([Advantage.EXCLUSIVE, Advantage.DISCOUNT, Advantage.PRIORITY, Advantage.NONE], advantageT);

export const AdvantageCardInput = cardInput<Advantage>({
  // A value outside the list, such as "gift", reads as no advantage instead of leaving the card
  // blank.
  renderValue: ({ value }) =>
    value ? (ADVANTAGES.find((one) => one.value === value)?.label ?? advantageT('none')) : null,
  renderSheet: (props, ref) => (
    <SelectInputModal {...props} ref={ref} title={advantageT('modalTitle')} options={ADVANTAGES} />
  ),
});

export const CanvassingCardInput = cardInput<Toggle>({
  // A refusal is an answer: false gives the "disabled" text, and only an unset toggle gives null.
  renderValue: ({ value }) => (value?.isChecked == null ? null : canvassingT(value.isChecked ? 'enabled' : 'disabled')),
  renderSheet: (props, ref) => (
    <SwitchBooleanModal
      {...toSwitchProps(props)}
      ref={ref}
      label={canvassingT('enabled')}
      description={canvassingT('description')}
    />
  ),
});

export const RoomatesCardInput = cardInput<Toggle>({
  renderValue: ({ value }) => (value?.isChecked == null ? null : roomatesT(value.isChecked ? 'labelOk' : 'labelKo')),
  // Replaces the field's title and withholds its error from the card.
  cardProps: () => ({ title: roomatesT('title'), errorMessage: undefined }),
  renderSheet: (props, ref) => (
    <SwitchBooleanModal {...toSwitchProps(props)} ref={ref} title={roomatesT('title')} label={roomatesT('label')} />
  ),
});

export const DateCardInput = cardInput(dateCard);

/**
 * The greeting fills the sheet alone. The card still reads as not filled in until a text is
 * confirmed, and an emptied description gets the greeting again on the next opening.
 */
export const DescriptionCardInput = cardInput<string>({
  renderValue: ({ value }) => value || null,
  renderSheet: (props, ref) => (
    <TextInputModal
      {...props}
      ref={ref}
      value={props.value || descriptionT('defaultValue')}
      placeholder={descriptionT('placeholder')}
    />
  ),
});

export const DefaultMinimumNightsCardInput = cardInput<number>({
  // Zero nights reads as not filled in, like no value; 1 gives "1 nuit", with the count choosing
  // the plural.
  renderValue: ({ value }) => (value ? minimumStayT('value', { count: value }) : null),
  renderSheet: (props, ref) => <MinimumNightsModal {...props} ref={ref} />,
});
