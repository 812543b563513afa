/*
 * Lets the user choose who can see an ad. One table of audiences feeds both the card, which shows
 * the chosen one as a radio item, and the sheet, which lists those on offer. Both go through the
 * same filter, so a value that isn't offered shows on neither.
 */
import { AdsVisibility } from '@/domain/classified/model/statuses/AdsVisibility';
import { RadioItem } from '@/forms/select/RadioItem';
import { SelectInputModal } from '@/forms/select/SelectInputModal';
import { IconVisibilityCustom, IconVisibilityLock, IconVisibilityPublic } from '@/theme/icons/icons';
import { cardInput } from '../cardInput';
import { visibilityT as t } from './texts';

const AUDIENCES = [
  { value: AdsVisibility.Public, key: 'public', Icon: IconVisibilityPublic },
  { value: AdsVisibility.AllButNetwork, key: 'allButNetwork', Icon: IconVisibilityCustom },
  { value: AdsVisibility.OnlyNetwork, key: 'onlyNetwork', Icon: IconVisibilityLock },
] as const;

interface OfferedAudiences {
  /** All three by default. Their order here doesn't count. */
  availableVisibilityOptions?: readonly AdsVisibility[];
}

/**
 * Filtering the table, not the given list, keeps the order fixed. Leaving the list out offers all
 * three; an empty list offers none.
 */
const optionsFor = ({ availableVisibilityOptions: offered }: OfferedAudiences) =>
  AUDIENCES.filter(({ value }) => !offered || offered.includes(value)).map(({ value, key, Icon }) => ({
    value,
    label: t(key),
    description: t(`${key}Description`),
    icon: <Icon size={42} />,
  }));

export const VisibilityCardInput = cardInput<AdsVisibility, OfferedAudiences>({
  // Returns a fragment even when nothing matches, not null, so the card then reads as filled in
  // with a blank value.
  renderValue(props) {
    const chosen = optionsFor(props).find(({ value }) => value === props.value);
    return <>{chosen && <RadioItem {...chosen} />}</>;
  },
  cardProps: () => ({ errorMessage: undefined }),
  renderSheet: (props, ref) => <SelectInputModal {...props} ref={ref} options={optionsFor(props)} />,
});
