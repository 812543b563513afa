/*
 * Asks whether a place is furnished, and keeps the answer in step with the type of property in the
 * store. The wrapper works out whether the question applies and passes that to the inner card,
 * which hides itself and drops its sheet when it doesn't. An effect then clears the stored answer
 * through `onChange`, except for the type that an online ad had when the card was mounted.
 */
import { useEffect, useState } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PropertyType } from '@/domain/classified/model/attributes/PropertyType';
import { isDraft } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { SelectInputModal } from '@/forms/select/SelectInputModal';
import { cardInput, type CardInputProps, type Toggle } from '../cardInput';
import { furnishedT as t } from './texts';

const FURNISHABLE_TYPES: readonly string[] = [PropertyType.APARTMENT, PropertyType.HOME, PropertyType.OTHER];

const labelOf = (isFurnished: boolean) => t(isFurnished ? 'furnishedOn' : 'furnishedOff');

const FurnishedCard = cardInput<Toggle, { isRelevant: boolean }>({
  // False is an answer and gets its own label; null and undefined both read as not filled in.
  renderValue: ({ value }) => (value?.isChecked == null ? null : labelOf(value.isChecked)),
  cardProps: ({ isRelevant }) => ({ isDisplayed: isRelevant }),
  renderSheet: ({ title, value, onChange, isRelevant }, ref) =>
    isRelevant && (
      <SelectInputModal
        ref={ref}
        title={title}
        options={[true, false].map((answer) => ({ value: answer, label: labelOf(answer) }))}
        value={value?.isChecked}
        onChange={(isChecked) => onChange({ isChecked })}
      />
    ),
});

interface Props extends CardInputProps<Toggle> {
  /** The kind of lease, where it is asked, already says whether the place is furnished. */
  dependency?: { isRentalContactTypeDisplayed?: boolean };
}

/** Where the question makes no sense it is hidden, and its answer cleared. */
export function FurnishedCardInput(props: Props) {
  const propertyType = useTypedSelector((state) => ClassifiedCreationSelectors.item(state).propertyType);
  const isOnline = useTypedSelector((state) => !isDraft(ClassifiedCreationSelectors.item(state)));
  // Whoever only looks at their ad changes nothing in it.
  const [initialOnlineType] = useState(isOnline ? propertyType : undefined);
  // As long as no type is chosen, the question stays.
  const isRelevant =
    !propertyType || (FURNISHABLE_TYPES.includes(propertyType) && !props.dependency?.isRentalContactTypeDisplayed);

  // Reads the latest `onChange` without being a dependency, so a new handler on a later render
  // doesn't clear the answer again.
  const clearAnswer = useEffectEvent(() => props.onChange({ isChecked: undefined }));
  useEffect(() => {
    // An online ad opened as land keeps its answer, since both types are equal. Changing it from
    // home to land clears it. For a draft the initial type is undefined, so any type that rules
    // the question out clears it.
    if (!isRelevant && propertyType !== initialOnlineType) clearAnswer();
  }, [isRelevant, propertyType, initialOnlineType]);

  return <FurnishedCard {...props} isRelevant={isRelevant} />;
}
