import { StyleSheet, View } from 'react-native';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import { PillButton } from '@/forms/choice/PillButton';
import { COLORS, METRICS } from '@/theme/tokens';

interface Props {
  jobs: readonly ProJob[];
  /** Gives each pill a cross. */
  onRemove?(job: ProJob): void;
}

export function JobPills({ jobs, onRemove }: Props) {
  return (
    <View style={styles.pills}>
      {jobs.map((job) => (
        <PillButton
          key={job.id}
          text={job.label}
          isActive={false}
          isDisabled
          deleteAction={onRemove && (() => onRemove(job))}
          style={styles.pill}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_12 },
  pill: { marginVertical: 0, marginRight: 0, borderWidth: 1, borderColor: COLORS.BRAND },
});
