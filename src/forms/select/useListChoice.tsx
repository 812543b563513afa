import { useRef, useState, type ReactNode } from 'react';
import { translate } from '@/i18n/translate';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { List, type ListHandle } from '@/ui/list/List';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { ChoiceListHeader } from './ChoiceListHeader';
import { FullScreenModal } from './FullScreenModal';
import { listT } from './texts';

export interface ListChoice<Item> {
  /** A text is shown as it is. */
  value?: Item | string | null;
  onChange?(item: Item): void;
  data?: readonly Item[];
  renderRow(row: { item: Item; index: number }): ReactNode;
  keyExtractor?(item: Item, index: number): string;
  /** Without it there is no search box. */
  filter?(search: string, item: Item): boolean;
  normalizeFilterFunction?(typed: string): string;
  filterPlaceholder?: string;
  cancelLabel?: string;
  /** Not asked while there is no value. */
  inputTextSelector?(value: Item): string | null | undefined;
}

/** What both filterable selects share: gives the props of their field, and the list that it opens. */
export function useListChoice<Item, Field>(props: ListChoice<Item> & Field, title?: string) {
  const { value, onChange, data = [], renderRow, keyExtractor, inputTextSelector, ...others } = props;
  const { filter, normalizeFilterFunction, filterPlaceholder, cancelLabel, ...field } = others;
  const { isVisible, open, handleClose } = useModal();
  const listRef = useRef<ListHandle>(null);
  // It outlives the list, which opens again on the last search.
  const [typedText, setTypedText] = useState('');
  const search = normalizeFilterFunction?.(typedText) ?? typedText;

  function changeSearch(text: string) {
    setTypedText(text);
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
  }

  function choose(item: Item) {
    onChange?.(item);
    handleClose();
  }

  const list = (
    <FullScreenModal aria-label={title} isVisible={isVisible} onClose={handleClose}>
      <ChoiceListHeader
        search={filter && { value: typedText, onChangeText: changeSearch, placeholder: filterPlaceholder }}
        cancelLabel={cancelLabel ?? translate('materialselectcountryinput:cancel')}
        onCancel={handleClose}
      />
      <List
        ref={listRef}
        data={filter ? data.filter((item) => filter(search, item)) : data}
        keyExtractor={keyExtractor}
        emptyListText={search && listT('noResult')}
        keyboardShouldPersistTaps="handled"
        style={PAGE_COLUMN}
        renderRow={(item, index) => (
          <TrackedTouchableOpacity onPress={() => choose(item)}>{renderRow({ item, index })}</TrackedTouchableOpacity>
        )}
      />
    </FullScreenModal>
  );

  const text = (value != null && inputTextSelector?.(value as Item)) || (typeof value === 'string' ? value : '');
  return { field: { ...field, value: text, onPress: open }, list };
}
