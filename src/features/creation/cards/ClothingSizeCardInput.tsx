/*
 * Defines the card on which one clothing size is chosen from grouped sizes. Each group becomes a
 * section of the sheet, and a choice hands the form the whole entry, not just its key.
 */
import { translate } from '@/i18n/translate';
import { SelectSectionInputModal } from '../sheets/SelectSectionInputModal';
import { cardInput } from './cardInput';
import type { ClothingSize, ClothingSizeGroup } from './clothingSizes';

const labelOf = ({ i18nKey }: ClothingSize) => translate(i18nKey);

/**
 * `renderValue` lets null and undefined through, which the card shows as not filled.
 */
export const ClothingSizeCardInput = cardInput<ClothingSize, { options: readonly ClothingSizeGroup[] }>({
  renderValue: ({ value }) => value && labelOf(value),
  renderSheet({ title, options, value, onChange }, ref) {
    const sections = options.map((group) => ({ title: labelOf(group), data: group.subFilters }));
    return (
      <SelectSectionInputModal
        ref={ref}
        title={title}
        options={sections}
        // A form hands back a copy of the entry that it was given.
        value={sections.flatMap(({ data }) => data).find(({ i18nKey }) => i18nKey === value?.i18nKey)}
        onChange={onChange}
        itemLabelExtractor={labelOf}
        itemKeyExtractor={({ i18nKey }) => i18nKey}
      />
    );
  },
});
