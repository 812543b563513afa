import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedsListHorizontal } from '@/domain/classified-cards/components/list/ClassifiedsListHorizontal';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useClassifiedDetailContext } from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import {
  ClassifiedSuggestionSelectors,
  ClassifiedSuggestionSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { IconReportSecondary } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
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

/** Opens a letter to the moderators, which the member completes with the reason. */
export function ClassifiedReportClassifiedSection() {
  const dispatch = useDispatch();
  const { classified, newClassified = classified, isMyClassified } = useClassifiedContext();
  const { onHandleTenantPackAction } = useClassifiedDetailContext();
  const fullName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.fullName) ?? '';
  if (isMyClassified) return null;

  const report = () =>
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.CLASSIFIED,
        defaultMessage: t('reportSection.message', { fullName, url: newClassified?.url ?? '' }),
        reportedClassifiedId: newClassified?.uuid,
      }),
    );

  return (
    <Section>
      <FullWidthButton
        type="secondary"
        size="medium"
        hasHaptic
        icon={<IconReportSecondary size={22} color={COLORS.BLACK} />}
        text={t('reportSection.report')}
        label={TOUCH.REPORT_CLASSIFIED}
        onPress={() => onHandleTenantPackAction?.(report)}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: 0 },
  title: { marginHorizontal: METRICS.SCALED.SPACING_24 },
});
