import { StyleSheet, View } from 'react-native';
import { IconClockOutline } from '@/theme/icons/icons';
import { hasLargeLetters, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import type { BottomSheetActionItem } from '@/ui/sheet/BottomSheetActions';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { useAdFigures } from '../../hooks/useAdFigures';
import { delayUntil, getHasBeenRecentlyBoosted, getHasBeenRecentlyCreated } from '../../model/boostRules';
import type { ClassifiedBoosterStatus } from '../../model/ClassifiedBoosterStatus';
import { contactsOf } from '../../model/ClassifiedStats';
import { InlineFailure } from '../InlineFailure';
import { useAdSheets } from './AdSheetsContext';
import { t } from './texts';

interface ActionProps {
  action?: BottomSheetActionItem;
  isActionSecondary: boolean;
}

/** The foot of a card: views and contacts, then the state of the boost or the main action. */
export function Stats({ classifiedUuid, ...action }: ActionProps & { classifiedUuid: string }) {
  const { stats, hasFailed, boostHistory } = useAdFigures(classifiedUuid);
  const { retryStats } = useAdSheets();
  if (!stats && !hasFailed) return <StatsSkeleton />;

  return (
    <View style={[styles.row, (!stats || hasLargeLetters()) && styles.wrapping]}>
      {stats ? (
        <View style={styles.figures}>
          <Figure label={t('stats.views')} value={stats.visitCount} />
          <Figure label={t('stats.contacts')} value={contactsOf(stats).length} />
        </View>
      ) : (
        <InlineFailure onRetry={retryStats} style={styles.failure} />
      )}
      <StatsAction {...action} boostHistory={boostHistory} />
    </View>
  );
}

function Figure({ label, value }: { label: string; value: number }) {
  return (
    <View style={styles.line}>
      <Text style={styles.figure}>{label}</Text>
      <Text fontWeight={600} style={styles.figure}>
        {value}
      </Text>
    </View>
  );
}

function boostLinesOf(history?: ClassifiedBoosterStatus) {
  if (getHasBeenRecentlyCreated(history)) return [t('stats.boosted.recentlyCreated'), t('stats.boosted.time')];
  if (getHasBeenRecentlyBoosted(history)) return [t('stats.boosted.title'), t('stats.boosted.time')];
  if (!history?.plannedPushUpDate) return undefined;
  const { unit, count } = delayUntil(history.plannedPushUpDate);
  return [
    t('stats.boosted.remaining', { count: history.remainingOccurrences }),
    t(`stats.boosted.next.${unit}`, { time: count }),
  ];
}

function StatsAction(props: ActionProps & { boostHistory?: ClassifiedBoosterStatus }) {
  const { action, isActionSecondary, boostHistory } = props;
  const lines = boostLinesOf(boostHistory);
  if (lines) {
    return (
      <View style={[styles.line, styles.shrinking]}>
        <View style={styles.shrinking}>
          {lines.map((line) => (
            <Text key={line} size="tiny" style={styles.note}>
              {line}
            </Text>
          ))}
        </View>
        <IconClockOutline size={16} color={COLORS.GREY_3} />
      </View>
    );
  }

  return (
    action && (
      <Button
        size="small"
        type={isActionSecondary ? 'secondary' : 'primary'}
        text={action.text}
        onPress={() => action.action()}
        style={isActionSecondary && styles.square}
        buttonStyle={[styles.button, isActionSecondary && styles.square]}
      />
    )
  );
}

export function StatsSkeleton() {
  return (
    <Skeleton style={styles.row}>
      <View style={styles.bones}>
        {[40, 70].map((width) => (
          <View key={width} style={styles.line}>
            <Bone width={width} height={20} />
            <Bone width={50} height={20} />
          </View>
        ))}
      </View>
      <Bone width={80} height={36} radius={20} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: METRICS.SPACING_12,
  },
  figures: { flexGrow: 1, gap: METRICS.SPACING_4 },
  bones: { gap: METRICS.SPACING_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  figure: { lineHeight: 22, color: COLORS.BLACK },
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  failure: { width: '100%', justifyContent: 'space-between' },
  shrinking: { flexShrink: 1 },
  note: { lineHeight: 18, textAlign: 'right', color: COLORS.GREY_3 },
  button: { minHeight: METRICS.GRID_36 },
  square: { borderRadius: 4 },
});
