import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedSuggestionSelectors,
  ClassifiedSuggestionSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { ClassifiedsListHorizontal } from '@/domain/classified-cards/components/list/ClassifiedsListHorizontal';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { METRICS } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';

const { classifiedSuggestionRequest } = ClassifiedSuggestionSlice.actions;

/** Similar ads, in a strip that runs from side to side. */
export function ClassifiedSuggestionsSection() {
  const dispatch = useDispatch();
  const { newClassified: { slug, uuid } = {}, isMyClassified } = useClassifiedContext();
  const list = useTypedSelector((state) => ClassifiedSuggestionSelectors.list(state, slug));
  const status = useTypedSelector((state) => ClassifiedSuggestionSelectors.statusType(state, slug));

  const loadOnce = useEffectEvent(() => {
    if (slug && uuid && status !== StatusType.RESOLVED) dispatch(classifiedSuggestionRequest({ slug, uuid }));
  });
  useEffect(() => loadOnce(), [slug]);
  if (isMyClassified || !list?.length) return null;

  return (
    <Section title={t('suggestionsSection.title')} titleStyle={styles.title} style={styles.wide}>
      <ClassifiedsListHorizontal classifieds={list} isSnug />
    </Section>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: 0 },
  title: { marginHorizontal: METRICS.SCALED.SPACING_24 },
});
