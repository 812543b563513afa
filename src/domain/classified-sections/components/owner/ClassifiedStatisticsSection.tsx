import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { navigateToConversationList } from '@/navigation/destinations/messaging';
import { IconEyeOutline, IconMessageOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { useClassifiedContext } from '../ClassifiedContext';
import { RuledSection } from '../RuledSection';
import { classifiedDetailT as t } from '../texts';

/** For the owner alone, once there is something to count. */
export function ClassifiedStatisticsSection() {
  const { newClassified: ad, isMyClassified } = useClassifiedContext();
  if (!isMyClassified || !(ad?.nbVisits || ad?.nbMessages)) return null;

  return (
    <RuledSection>
      <ClassifiedStatistics ad={ad} />
    </RuledSection>
  );
}

/** The figures without their frame. A zero is left out. */
export function ClassifiedStatistics({ ad: { nbVisits, nbMessages } }: { ad: NewClassified }) {
  const dispatch = useDispatch();
  return (
    <View style={styles.row}>
      {!!nbVisits && (
        <StatisticItem
          icon={<IconEyeOutline size={scale(18)} color={COLORS.BLACK} />}
          value={nbVisits}
          label={t('statisticsSection.views', { count: nbVisits })}
        />
      )}
      {!!nbMessages && (
        <RipplePressable
          backgroundRippleColor={BackgroundRippleColor.WHITE}
          onPress={() => dispatch(navigateToConversationList())}
          style={styles.pressable}
        >
          <StatisticItem
            icon={<IconMessageOutline size={scale(16)} color={COLORS.BLACK} />}
            value={nbMessages}
            label={t('statisticsSection.messages', { count: nbMessages })}
          />
        </RipplePressable>
      )}
    </View>
  );
}

function StatisticItem({ icon, value, label }: { icon: ReactNode; value: number; label: string }) {
  return (
    <View accessible style={styles.item}>
      <View style={styles.figure}>
        {icon}
        <Text size="h4" fontWeight={600} style={styles.text}>
          {value}
        </Text>
      </View>
      <Text size="tiny" style={styles.text}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  pressable: { flex: 1, flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center', gap: METRICS.SPACING_2 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8 },
  text: { color: COLORS.BLACK },
});
