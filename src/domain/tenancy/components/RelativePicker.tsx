/*
 * Draws an introduction, a search field and a list of relatives, each row with a button or a mark
 * that it was picked. The rows and the search come from relatives, while the caller decides who is
 * picked and what a press does, so no choice is kept here. The introduction has two places: above
 * the search field with ordinary letters, and in the list's header with large ones. It goes away
 * while the member types in the search field.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type TextInput } from 'react-native';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { memberName } from '@/domain/members/model/memberName';
import { IconCheck } from '@/theme/icons/icons';
import { hasLargeLetters, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { Button } from '@/ui/button/Button';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { SearchBar } from '@/ui/input/SearchBar';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Row } from '@/ui/layout/Row';
import { List } from '@/ui/list/List';
import { ListLoader } from '@/ui/list/ListLoader';
import { RetryButton } from '@/ui/list/RetryButton';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { PersonLine } from './PersonLine';
import type { Relatives } from './useRelatives';

/**
 * Shared with the loading skeleton, so that its rows are as high as the real ones. In the list it
 * is a minimum: a row grows when its button wraps below the name.
 */
export const RELATIVE_ROW_HEIGHT = 70;
/**
 * Compared strictly with the window's height: at 700 or less the picture is dropped, and the
 * titles stay.
 */
const SHORT_WINDOW = 700;

interface Props {
  relatives: Relatives;
  picture: ReactNode;
  title: string;
  subtitle?: string;
  searchPlaceholder: string;
  /** Stands in for the rows while it is given. */
  placeholder?: ReactNode;
  /**
   * Swaps the list's scroll component for the one made for sheets.
   */
  isInSheet?: boolean;
  /** Where the rows open, each time they come back. */
  firstRow?: number;
  pickText: string;
  /**
   * Tells the buttons apart for a screen reader, since pickText is the same on each row.
   */
  pickLabel(name: string): string;
  pickedText: string;
  isPicked(member: User): boolean;
  /**
   * The index is the member's place in the list as the search has narrowed it, so it can come back
   * as firstRow only for that same list.
   */
  onPick(member: User, index: number): void;
}

/** A searchable list of the member's relatives, each with a button or the mark that it was pressed. */
export function RelativePicker(props: Props) {
  const { relatives, placeholder, firstRow = 0, isPicked, onPick } = props;
  const { members, search, setSearch, hasFailed, load } = relatives;

  const hasRoomForPicture = useWindowDimensions().height > SHORT_WINDOW;
  // Above a keyboard there is room for the introduction or for the results, not for both.
  const field = useRef<TextInput>(null);
  const [isTyping, setTyping] = useState(false);
  // The keyboard may also open for another field, such as the one in a form above this list.
  // Checking the focus keeps the introduction in place then.
  useKeyboard(
    () => setTyping(!!field.current?.isFocused()),
    () => setTyping(false),
  );

  // A picked member has no button at all, so onPick cannot be called for them from here. A member
  // without a name still gets a row, with an empty name.
  const row = (member: User, index: number) => (
    <View style={styles.row}>
      <PersonLine
        name={memberName(member) ?? ''}
        picture={<Avatar person={normalizePerson({ user: member })} size={METRICS.GRID_48} />}
      >
        {isPicked(member) ? (
          <Row align="center" gap={METRICS.SPACING_4}>
            <IconCheck size={16} color={COLORS.NEUTRAL_400} />
            <Text size="tiny" style={styles.picked}>
              {props.pickedText}
            </Text>
          </Row>
        ) : (
          <Button
            size="small"
            text={props.pickText}
            aria-label={props.pickLabel(memberName(member) ?? '')}
            onPress={() => onPick(member, index)}
          />
        )}
      </PersonLine>
    </View>
  );

  // A failure is told here only below rows that are already loaded. With no rows, renderEmpty
  // shows the full LoadFailure instead, so the member does not see two ways to retry. Loading the
  // next page comes first, and hides the retry button while it lasts.
  function footer() {
    if (relatives.isLoadingNext) return <ListLoader />;
    return hasFailed && members.length ? <RetryButton onPress={load} /> : null;
  }

  // In large letters it may fill the page, and leave the rows no room: it scrolls with them then, and not above results.
  const isIntroductionScrolled = hasLargeLetters();
  // With large letters a search also removes it, even when the keyboard is closed, so that the
  // results start at the top of the list.
  const introduction =
    isTyping || (isIntroductionScrolled && !!search) ? null : (
      <View style={[styles.introduction, isIntroductionScrolled && styles.scrolled]}>
        {hasRoomForPicture && props.picture}
        <Text role="heading" size={18} fontWeight={700} style={styles.title}>
          {props.title}
        </Text>
        {!!props.subtitle && (
          <Text size={14} style={styles.subtitle}>
            {props.subtitle}
          </Text>
        )}
      </View>
    );

  // A placeholder replaces the list and so also its header, which is why a scrolled introduction
  // is drawn directly above the placeholder. The initial index is given only when it points at an
  // existing row after the first: with 3 members, a firstRow of 2 is used, while -1, 0 and 5 all
  // open the list at its top.
  return (
    <View style={styles.picker}>
      <View style={styles.head}>
        {!isIntroductionScrolled && introduction}
        <SearchBar
          ref={field}
          value={search}
          placeholder={props.searchPlaceholder}
          onChangeText={setSearch}
          onTextCleared={() => setSearch('')}
        />
      </View>
      {!!placeholder && isIntroductionScrolled && introduction}
      {placeholder || (
        <List
          {...(props.isInSheet && { renderScrollComponent: SheetListScrollView })}
          data={members}
          keyExtractor={({ uuid }, index) => uuid ?? String(index)}
          renderRow={row}
          renderHeader={isIntroductionScrolled ? introduction : null}
          renderEmpty={() => hasFailed && <LoadFailure onRetry={load} />}
          renderFooter={footer()}
          initialScrollIndex={firstRow > 0 && firstRow < members.length ? firstRow : undefined}
          onEndReached={relatives.loadNext}
          onEndReachedThreshold={0.3}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
        />
      )}
    </View>
  );
}

const { SPACING_8, SPACING_12, SPACING_16, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  picker: { ...PAGE_COLUMN, flex: 1 },
  head: { gap: SPACING_16, padding: SPACING_24, paddingBottom: SPACING_8 },
  introduction: { alignItems: 'center', gap: SPACING_12 },
  scrolled: { paddingVertical: SPACING_8, paddingHorizontal: SPACING_24 },
  title: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  subtitle: { lineHeight: 20, textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY },
  rows: { paddingBottom: 100 },
  row: {
    minHeight: RELATIVE_ROW_HEIGHT,
    justifyContent: 'center',
    paddingVertical: SPACING_8,
    paddingHorizontal: SPACING_24,
  },
  picked: { color: COLORS.NEUTRAL_400 },
});
