import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import {
  createElement,
  isValidElement,
  use,
  useCallback,
  useImperativeHandle,
  useRef,
  type ComponentType,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { keepLayoutProps } from '@/platform/scrolling/keepLayoutProps';
import { Text } from '@/theme/Text';
import { COLORS, scale } from '@/theme/tokens';
import {
  AnimatedTextHeaderAwareScrollView,
  type AwareScrollViewProps,
} from '../header/AnimatedTextHeaderAwareScrollView';
import { ErrorMessageWithRetryButton } from './ErrorMessageWithRetryButton';
import { ListLoader } from './ListLoader';
import { PausedPartContext } from './PauseAfterRemoval';
import { RowCell, RowsContext } from './RowCell';
import { ScreenRefreshControl } from './ScreenRefreshControl';

// Takes a handler of `useAnimatedScrollHandler` as well as a plain one.
const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as unknown as typeof FlashList;

// Under a title that stands still, the bar must not show that title a second time as the rows scroll.
const RowsScrollView = (props: AwareScrollViewProps) => (
  <AnimatedTextHeaderAwareScrollView {...props} needsScrollableHeader />
);

const REFRESH_COLORS = [COLORS.BRAND, COLORS.BRAND_LIGHT];
// Left on, the new first rows of a refresh would land out of sight, above the old ones.
const NO_POSITION_KEPT = { disabled: true };

/** Each does nothing while the rows are not shown. */
export interface ListHandle {
  scrollToTop(): void;
  scrollToOffset: FlashListRef<unknown>['scrollToOffset'];
}

type ReplacedProps = 'data' | 'renderItem' | 'style' | 'refreshing' | 'onRefresh';

export interface ListProps<Item> extends Omit<FlashListProps<Item>, ReplacedProps> {
  /** Absent while nothing has arrived. */
  data?: readonly Item[] | null;
  /** Rows are recycled: state that a row keeps for itself passes to another item, unless it is `useRecyclingState`. */
  renderRow?(item: Item, index: number): ReactElement | null;
  renderHeader?: ReactElement | ComponentType | null;
  renderFooter?: ReactElement | ComponentType | null;
  renderSeparator?: ComponentType;
  renderEmpty?(): ReactNode;
  emptyListText?: string;
  /** In place of the spinner. */
  renderPlaceHolder?: ReactNode;
  /** Replaces everything else. */
  errorMessage?: string | null;
  /** Holds the indicator of a refresh. */
  isLoading?: boolean;
  /** On a pull, and by the retry button. */
  onRefresh?(): unknown;
  /** Shows the horizontal scroll indicator. */
  horizontalScroll?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle>;
}

/** A recycling list in one of four states: failed, rows, placeholder, spinner. */
export function List<Item>({
  data,
  renderRow,
  renderHeader: header,
  renderFooter,
  renderSeparator,
  renderEmpty,
  emptyListText,
  renderPlaceHolder,
  errorMessage,
  isLoading = false,
  onRefresh,
  horizontalScroll = true,
  contentContainerStyle,
  style,
  testID,
  ref,
  ...rest
}: ListProps<Item>) {
  const flashListRef = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollToTop: () => flashListRef.current?.scrollToOffset({ offset: 0, animated: true }),
      scrollToOffset: (where) => flashListRef.current?.scrollToOffset(where),
    }),
    [],
  );
  const isHeaderPaused = use(PausedPartContext) === 'all';
  const renderItem = useCallback(
    ({ item, index }: { item: Item; index: number }) => renderRow?.(item, index) ?? null,
    [renderRow],
  );

  function renderContent() {
    if (errorMessage) {
      return <ErrorMessageWithRetryButton onRetryPress={onRefresh}>{errorMessage}</ErrorMessageWithRetryButton>;
    }
    if (!data && !renderPlaceHolder) return <ListLoader />;
    if (!data) {
      return (
        <>
          {!header || isValidElement(header) ? header : createElement(header as ComponentType)}
          {renderPlaceHolder}
        </>
      );
    }

    const isEmpty = !data.length;
    const empty = isEmpty && (renderEmpty ? renderEmpty() : <Text style={styles.emptyText}>{emptyListText}</Text>);
    const refreshControl = onRefresh && !rest.horizontal && (
      <ScreenRefreshControl
        refreshing={isLoading}
        onRefresh={onRefresh}
        colors={REFRESH_COLORS}
        tintColor={COLORS.BRAND}
        progressBackgroundColor={COLORS.WHITE}
        progressViewOffset={rest.progressViewOffset}
      />
    );
    return (
      <RowsContext value={flashListRef}>
        <AnimatedFlashList
          CellRendererComponent={RowCell}
          renderScrollComponent={RowsScrollView}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          maintainVisibleContentPosition={NO_POSITION_KEPT}
          showsHorizontalScrollIndicator={horizontalScroll}
          refreshControl={refreshControl || undefined}
          ListHeaderComponent={header}
          ListHeaderComponentStyle={isHeaderPaused && styles.untouchable}
          ListFooterComponent={renderFooter}
          ListEmptyComponent={<>{empty}</>}
          ItemSeparatorComponent={renderSeparator}
          contentContainerStyle={[isEmpty && styles.growing, contentContainerStyle]}
          {...rest}
          ref={flashListRef}
          data={data}
          renderItem={renderItem}
        />
      </RowsContext>
    );
  }

  // Rows scroll within the room that is left; a spinner or an error needs its own height at least.
  const heightStyle = data && !errorMessage ? styles.filling : styles.growing;
  return (
    <View {...keepLayoutProps} testID={testID} style={[!rest.horizontal && heightStyle, style]}>
      {renderContent()}
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  growing: { flexGrow: 1 },
  untouchable: { pointerEvents: 'none' },
  emptyText: { padding: 6, color: COLORS.GREY_3, fontSize: scale(18), fontStyle: 'italic', textAlign: 'center' },
});
