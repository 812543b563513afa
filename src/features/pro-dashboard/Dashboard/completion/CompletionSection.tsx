import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft, FadeInUp } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { VISIBILITY_PRO_SEARCH_ENUM, type ProProfile } from '@/domain/members/model/pro/ProProfile';
import { InlineFailure } from '@/domain/pro-ads/components/InlineFailure';
import { ProSectionTitle } from '@/domain/pros/components/ProSectionTitle';
import { proT as t } from '@/domain/pros/texts';
import { navigateToProProfileEdition } from '@/navigation/destinations/professionals';
import { IconCheck } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { RichText } from '@/ui/text/RichText';
import { getIsLoading } from '../../model/getIsLoading';
import { ProProfileCompletionSelectors, ProProfileCompletionSlice } from '../../store/ProProfileCompletionSlice';
import { SemiCircleProgress } from './SemiCircleProgress';
import { CompletionItem, InputCardPlaceholder } from './taskViews';

const TASK_TEXTS = [
  ['phoneNumber', 'completion.phoneNumber'],
  ['activityCategory', 'completion.activityCategory'],
  ['activityDescription', 'completion.activityDescription'],
  ['companyName', 'completion.companyName'],
  ['jobs', 'completion.jobs'],
  ['location', 'completion.location'],
  ['charter', 'completion.isCharterSigned'],
  ['title', 'completion.title'],
] as const;

/** Nobody finds a profile that the directory leaves out, however complete it is. */
const isListed = ({ status, visibilityProSearch }: ProProfile) =>
  status === 'published' && visibilityProSearch === VISIBILITY_PRO_SEARCH_ENUM.VISIBLE;

/** How complete the profile is, and what is left to do. */
export function CompletionSection({ proProfile }: { proProfile: ProProfile }) {
  const { id: proProfileId = '', activityDescription, phoneNumber } = proProfile;
  const dispatch = useDispatch();
  const completion = useTypedSelector(ProProfileCompletionSelectors.data);
  const status = useTypedSelector(ProProfileCompletionSelectors.status);

  const load = useCallback(() => {
    dispatch(ProProfileCompletionSlice.actions.getProProfileCompletionRequest({ proProfileId }));
  }, [dispatch, proProfileId]);
  useEffect(load, [load]);

  const edit = (fieldToFocus: string) => () => dispatch(navigateToProProfileEdition({ fieldToFocus }));
  const tasks = (completion?.actions ?? []).flatMap(({ field, isCompleted }) => {
    const key = TASK_TEXTS.find(([known]) => known === field)?.[1];
    return key ? { field, text: t(key), isDone: isCompleted } : [];
  });
  const remainingTasks = tasks.filter(({ isDone }) => !isDone).length;
  const isLoading = getIsLoading(status);

  if (!remainingTasks && status === 'RESOLVED') {
    return (
      <Animated.View key="complete" entering={FadeInLeft} style={styles.complete}>
        <IconCheck size={16} color={COLORS.BRAND} />
        <Text fontWeight={600} style={styles.completeText}>
          {t(isListed(proProfile) ? 'completedProfile' : 'completedHiddenProfile')}
        </Text>
      </Animated.View>
    );
  }

  return (
    <Animated.View key="tasks" entering={FadeInUp} style={styles.section}>
      <View style={styles.card}>
        <ProSectionTitle size="h4">{t('yourProfileCompletion')}</ProSectionTitle>
        {status === 'REJECTED' && <InlineFailure onRetry={load} />}
        {isLoading && <EmptyCompletionSection />}
        {!isLoading && completion && remainingTasks > 0 && (
          <>
            <SemiCircleProgress percentage={completion.completionRate} color={COLORS.VERT_BOND} />
            <View>
              <Text size={16} fontWeight={600} style={styles.text}>
                {t('completeProfile')}
              </Text>
              <RichText style={[styles.text, styles.remaining]}>
                {t('completeYourProfileRemainings', { remainingTasks })}
              </RichText>
              {tasks.map(({ field, ...task }) => (
                <CompletionItem key={field} {...task} onPress={edit(field)} />
              ))}
            </View>
          </>
        )}
      </View>
      {!activityDescription && (
        <InputCardPlaceholder
          title={t('completion.activityDescription')}
          text={t('completion.descriptionDesc')}
          onPress={edit('activityDescription')}
        />
      )}
      {!phoneNumber?.number && (
        <InputCardPlaceholder
          title={t('completion.phoneNumber')}
          text={t('completion.phoneNumberDesc')}
          onPress={edit('phoneNumber')}
        />
      )}
    </Animated.View>
  );
}

export const EmptyCompletionSection = () => (
  <Skeleton gap={METRICS.SPACING_32}>
    <View style={styles.halfDisc}>
      <Bone width={240} height={240} radius={120} />
    </View>
    <Bone height={348} />
  </Skeleton>
);

const styles = StyleSheet.create({
  section: { gap: METRICS.SPACING_16 },
  card: { gap: METRICS.SPACING_24, padding: METRICS.SPACING_16, borderRadius: 8, backgroundColor: COLORS.GREY_4 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  remaining: { marginTop: METRICS.SPACING_4, marginBottom: METRICS.SPACING_8 },
  halfDisc: { alignSelf: 'center', height: 120, overflow: 'hidden' },
  complete: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  completeText: { flex: 1, lineHeight: 24, color: COLORS.BRAND },
});
