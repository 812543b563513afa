import type { Ref } from 'react';
import {
  FlatList,
  RefreshControl,
  SectionList,
  type DefaultSectionT,
  type FlatListProps,
  type SectionListProps,
} from 'react-native';
import { AnimatedTextHeaderAwareScrollView, type AwareScrollViewProps } from './AnimatedTextHeaderAwareScrollView';
import { HeaderOptions } from './HeaderOptions';
import { InPageHeaderTitle } from './InPageHeaderTitle';

type ListScrollProps = AwareScrollViewProps & Pick<FlatListProps<unknown>, 'onRefresh' | 'refreshing'>;

/** A list leaves its refresh control to the scroll view that replaces its own. */
function renderScrollView({ onRefresh, refreshing, ...props }: ListScrollProps) {
  const defaultRefreshControl = onRefresh ? (
    <RefreshControl refreshing={!!refreshing} onRefresh={onRefresh} />
  ) : undefined;
  return (
    <AnimatedTextHeaderAwareScrollView {...props} refreshControl={props.refreshControl ?? defaultRefreshControl} />
  );
}

function AnimatedTextHeaderAwareFlatList<Item>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) {
  return <FlatList {...props} renderScrollComponent={renderScrollView} />;
}

function AnimatedTextHeaderAwareSectionList<Item, Section = DefaultSectionT>(
  props: SectionListProps<Item, Section> & { ref?: Ref<SectionList<Item, Section>> },
) {
  return <SectionList {...props} renderScrollComponent={renderScrollView} />;
}

/** What works with `AnimatedTextHeader`. */
export const ATHComponents = {
  ScrollView: AnimatedTextHeaderAwareScrollView,
  FlatList: AnimatedTextHeaderAwareFlatList,
  SectionList: AnimatedTextHeaderAwareSectionList,
  Options: HeaderOptions,
  InPageHeaderTitle,
};
