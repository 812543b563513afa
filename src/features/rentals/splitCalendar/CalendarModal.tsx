import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { createContext, use, useEffect, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  ClassifiedCalendar,
  type ClassifiedCalendarProps,
} from '@/domain/bookings/components/calendar/ClassifiedCalendar';
import { calendarModalT as t } from '@/domain/bookings/texts';
import { COLORS, METRICS } from '@/theme/tokens';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetTitle } from '@/ui/sheet/BottomSheetTitle';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';
import { CustomBottomSheetBackdrop } from '@/ui/sheet/CustomBottomSheetBackdrop';

const TOP_INSET = 120;
const SHORT_WINDOW_HEIGHT = 640;

interface OpeningHandlers {
  onClose(): void;
  /** True as it starts to rise, false once it is gone. */
  onOpenChange(isOpen: boolean): void;
}

interface Props extends OpeningHandlers {
  calendar: ClassifiedCalendarProps;
  isVisible: boolean;
  /** The height of the screen's footer. */
  bottomInset: number;
  /** The letters leave little room for the days: the sheet takes all that there is. */
  isCramped: boolean;
}

const BottomInsetContext = carryIntoSheets(createContext(0));

/** Sheets are drawn above the whole screen. This one, and its backdrop, end where the screen's footer begins. */
export function CalendarModal({ calendar, isVisible, bottomInset, isCramped, onClose, onOpenChange }: Props) {
  // There, two weeks would be left between the weekdays and the footer.
  const isShort = useWindowDimensions().height < SHORT_WINDOW_HEIGHT || isCramped;
  const { top } = useSafeAreaInsets();
  return (
    <BottomInsetContext value={bottomInset}>
      <BottomSheet
        isVisible={isVisible}
        isModal={false}
        onClose={onClose}
        topInset={isShort ? top + METRICS.SPACING_24 : TOP_INSET}
        bottomInset={bottomInset}
        backdropComponent={Backdrop}
        aria-label={t('select')}
      >
        <Content onClose={onClose} onOpenChange={onOpenChange}>
          <BottomSheetTitle style={isCramped && styles.tightTitle}>{t('select')}</BottomSheetTitle>
          <ClassifiedCalendar {...calendar} />
        </Content>
      </BottomSheet>
    </BottomInsetContext>
  );
}

function Backdrop(props: BottomSheetBackdropProps) {
  return (
    <View style={[StyleSheet.absoluteFill, { bottom: use(BottomInsetContext) }]}>
      <CustomBottomSheetBackdrop {...props} />
    </View>
  );
}

function Content({ onClose, onOpenChange, children }: OpeningHandlers & { children: ReactNode }) {
  useEffect(() => {
    onOpenChange(true);
    return () => onOpenChange(false);
  }, [onOpenChange]);
  // Only a dialog takes the system's back by itself.
  useAndroidBackButton(() => {
    onClose();
    return true;
  });

  return <View style={styles.content}>{children}</View>;
}

const styles = StyleSheet.create({
  content: { flex: 1, borderBottomWidth: 1, borderColor: COLORS.GREY_1 },
  tightTitle: { marginVertical: METRICS.SPACING_8 },
});
