import { StyleSheet } from 'react-native';
import { ClassifiedsList, type ClassifiedsListProps } from '@/domain/classified-cards/components/list/ClassifiedsList';
import { InlineFailure } from '@/domain/pro-ads/components/InlineFailure';
import type { AdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { METRICS } from '@/theme/tokens';

interface Props extends Omit<ClassifiedsListProps, 'list' | 'load'> {
  pages: AdPages;
}

/** A list of a professional's ads. When a reload fails, its retry stands above the rows that were there. */
export function AdPagesList({ pages: { list, load, hasReloadFailed }, sections = [], ...rest }: Props) {
  const failure = {
    key: 'failure',
    isDisplayed: hasReloadFailed,
    render: () => <InlineFailure onRetry={() => load('first')} style={styles.failure} />,
  };
  return <ClassifiedsList {...rest} list={list} load={load} sections={[...sections, failure]} />;
}

const styles = StyleSheet.create({ failure: { justifyContent: 'center', paddingHorizontal: METRICS.SPACING_24 } });
