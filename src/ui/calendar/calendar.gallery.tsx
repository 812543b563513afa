import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatPeriod } from '@/i18n/dates/formatPeriod';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '../button/FullWidthButton';
import { Screen } from '../screen/Screen';
import { BottomSheet } from '../sheet/BottomSheet';
import { SheetListScrollView } from '../sheet/SheetListScrollView';
import { useSheets } from '../sheet/useSheets';
import { CalendarV2 } from './CalendarV2';
import type { Period } from './Period';

export default function CalendarGallery() {
  const [period, setPeriod] = useState<Period>({});
  const sheets = useSheets<'calendar'>();
  const calendar = { value: period, onChange: setPeriod, contentContainerStyle: styles.months };

  return (
    <Screen
      header="bar"
      title={period.start && period.end ? formatPeriod(period.start, period.end) : 'Calendar'}
      scrolls={false}
      footer={<FullWidthButton text="In a sheet" onPress={() => sheets.open('calendar')} />}
    >
      <CalendarV2 {...calendar} testID="months" />
      <BottomSheet {...sheets.bind('calendar')} snapPoints={['85%']}>
        <CalendarV2 {...calendar} visibleRangeInMonths={3} renderScrollComponent={SheetListScrollView} />
      </BottomSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({ months: { paddingHorizontal: METRICS.SPACING_20 } });
