/*
 * Shows the remaining job ads above the start button, from the profile options in the store: a
 * skeleton until they are loaded, then two lines of text or nothing.
 */
import { StyleSheet, View } from 'react-native';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileOptionsTypes } from '@/domain/members/model/pro/ProProfileOptions';
import { ProProfileOptionsSelectors } from '@/domain/pros/store/ProProfileOptionsSlice';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { optionsT as t } from './texts';

/** How many job ads are left in a professional's plan. */
export function UnitJobAdOptions() {
  const status = useTypedSelector(ProProfileOptionsSelectors.status);
  const options = useTypedSelector(ProProfileOptionsSelectors.items);
  // Undefined when the options, their items or the job ad entry are absent. An entry with a total
  // of 3 gives 3.
  const count = options?.items?.find(({ type }) => type === ProProfileOptionsTypes.UNIT_JOB_AD)?.total;

  // Idle counts as loading, so the skeleton is there before the request has begun.
  if (status === StatusType.PENDING || status === StatusType.IDLE) {
    return (
      <Skeleton gap={6} style={styles.block}>
        <Bone height={18} width="50%" />
        <Bone height={18} width="70%" />
      </Skeleton>
    );
  }
  // Zero and an absent entry are treated alike.
  if (!count) return null;
  return (
    <View style={styles.block}>
      <Text fontWeight={700} style={styles.line}>
        {t('unit_job_ad.first_line', { count })}
      </Text>
      <Text style={styles.line}>{t('unit_job_ad.second_line', { count })}</Text>
    </View>
  );
}

/**
 * Two lines of 24 make 48, and the skeleton's 18 + 6 + 18 make 42. Both fit within 56, so the
 * button below doesn't move when one replaces the other.
 */
const styles = StyleSheet.create({
  block: { minHeight: 56, alignItems: 'center' },
  line: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
});
