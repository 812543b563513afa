/*
 * Renders a tree of choices as pages stacked on one another, for single or multiple selection.
 * Each page keeps the group last opened from it and renders another stack for that group, so the
 * two components call each other down the tree. The chosen ids belong to the caller and are passed
 * down unchanged, while a pick travels back up through every open page.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FilterListValue, FilterValue } from '@/domain/search/model/filters/FilterConfig';
import { findFilterValues, isFilterListValueType } from '@/domain/search/model/filters/filterValues';
import { pressOnSpace } from '@/platform/input/pressOnSpace';
import { IconArrowRight, IconCheck } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { AnimatedListItem } from '@/ui/list/AnimatedListItem';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { StackNav } from '@/ui/screen/StackNav';
import { useModal } from '@/ui/sheet/useModal';
import { Checkbox } from '@/ui/toggle/Checkbox';

const ROW_DELAY = 30;

interface Choice {
  chosenIds: readonly string[];
  /** What is chosen, written beside the groups that hold some of it. */
  summary?: string;
  /** Rows have check boxes, and a press leaves the list open. */
  isMultiple?: boolean;
}

interface Props extends Choice {
  title: string;
  options: readonly FilterValue[];
  /** For the rows of the first list. */
  iconOf?(option: FilterValue): ReactNode;
  /**
   * Owned by the caller: the list only asks to be closed, through `onDismiss`.
   */
  isVisible: boolean;
  onDismiss(): void;
  /**
   * Receives the id alone. In a multiple choice the caller decides whether it adds or removes it.
   */
  onPick(id: string): void;
}

/** A group of one is chosen without being opened. */
const hasOwnList = (option: FilterValue): option is FilterListValue =>
  isFilterListValueType(option) && option.values.length > 1;

/** A tree of values as stacked pages: a group opens its own list over this one. */
export function ChoiceStackNav({ isVisible, ...list }: Props) {
  return (
    <StackNav isVisible={isVisible} onDismiss={list.onDismiss} aria-label={list.title}>
      <ChoicePage {...list} />
    </StackNav>
  );
}

/**
 * `choice` gathers the ids, the summary and the mode, which nested pages need unchanged. `iconOf`
 * is taken out of it, which is why rows of nested lists have no icons.
 */
function ChoicePage({ title, options, iconOf, onDismiss, onPick, ...choice }: Omit<Props, 'isVisible'>) {
  // Outlives the closing of its list, which shows it while it slides away.
  const [group, setGroup] = useState<FilterListValue>();
  const nestedList = useModal();

  // A nested page receives this function as its `onPick`. With a single choice, a pick two levels
  // down first reports to the root and closes the outer list, then closes the nested one, so the
  // whole stack goes away. With a multiple choice no page closes.
  function pick(id: string) {
    onPick(id);
    if (!choice.isMultiple) onDismiss();
  }

  function press(option: FilterValue) {
    // A group with one entry or none reports its own value here, not that of its entry.
    if (!hasOwnList(option)) return pick(option.value);
    // The option is kept as it was when pressed. Its marks still follow the selection, because the
    // chosen ids are passed down again on each render. Until a first press there is no group, and
    // no nested stack is mounted.
    setGroup(option);
    nestedList.open();
  }

  return (
    <>
      <Screen title={title} left={<BackButton onBackAction={onDismiss} />} scrolls={false}>
        <ScreenScrollView contentContainerStyle={styles.list}>
          {options.map((option, index) => (
            <AnimatedListItem key={option.value} index={index} delay={ROW_DELAY}>
              <ChoiceRow {...choice} option={option} icon={iconOf?.(option)} onPress={() => press(option)} />
            </AnimatedListItem>
          ))}
        </ScreenScrollView>
      </Screen>
      {group && (
        <ChoiceStackNav
          {...choice}
          title={group.label}
          options={group.values}
          isVisible={nestedList.isVisible}
          onDismiss={nestedList.handleClose}
          onPick={pick}
        />
      )}
    </>
  );
}

interface RowProps extends Choice {
  option: FilterValue;
  icon?: ReactNode;
  onPress(): void;
}

function ChoiceRow({ option, icon, chosenIds, summary, isMultiple, onPress }: RowProps) {
  const isGroup = isFilterListValueType(option);
  // Searches this row alone, so a group counts as marked when a chosen value is found inside it.
  const isMarked = findFilterValues([option], chosenIds).length > 0;

  // The order of the tests matters. A plain value in a multiple choice has a check box, ticked or
  // not. In a single choice a marked row shows a check, even a group, which then loses its arrow.
  // What is left is an arrow for groups, and nothing for an unmarked plain value.
  function renderMark() {
    if (isMultiple && !isGroup) return <Checkbox isActive={isMarked} />;
    if (!isMultiple && isMarked) return <IconCheck size={16} color={COLORS.BRAND} />;
    return (isMultiple || hasOwnList(option)) && <IconArrowRight size={16} color={COLORS.BLACK} />;
  }

  // Rows that select act as a check box or radio for assistive technology and also answer to the
  // space key. Rows that open a list get neither. The mark is hidden from screen readers, since
  // the checked state already says it.
  return (
    <ListItemWithRightAndLeftIcons
      {...(!hasOwnList(option) && {
        ...pressOnSpace,
        role: isMultiple ? 'checkbox' : 'radio',
        'aria-checked': isMarked,
      })}
      onPress={onPress}
      icon={icon}
      iconRight={
        <View aria-hidden style={styles.mark}>
          {renderMark()}
        </View>
      }
      renderTitle={() => (
        <View style={styles.texts}>
          <Text size={16} numberOfLines={isMultiple ? 1 : undefined} style={styles.title}>
            {option.label}
          </Text>
          {isGroup && isMarked && (
            <Text size={16} fontWeight={600} numberOfLines={1} style={styles.summary}>
              {summary}
            </Text>
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 0, paddingVertical: METRICS.SPACING_8 },
  // A summary that has no room on the right goes under the title.
  texts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: METRICS.SPACING_16 },
  title: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  summary: { maxWidth: '100%', lineHeight: 24, color: COLORS.BLACK },
  mark: { pointerEvents: 'none' },
});
