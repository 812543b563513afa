import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { omitAbsent } from '@/domain/search/model/query/SearchQuery';
import { RecentLocationSearchSlice } from '@/domain/search/store/RecentLocationSearchSlice';
import { dialogs } from '@/platform/dialogs/dialogs';
import { Keyboard } from '@/platform/input/Keyboard';
import { METRICS } from '@/theme/tokens';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetTitle } from '@/ui/sheet/BottomSheetTitle';
import { LocationScreen } from './LocationScreen';
import { CounterInput, ModalCalendarV2 } from './stayPages';
import { t } from './texts';
import type { VacationAnswers } from './VacationAnswers';

const PAGES = ['location', 'calendar', 'travelers'] as const;
type Page = (typeof PAGES)[number];

/** An iPhone's keyboard carries the sheet down with it, which must end before the sheet grows. */
const KEYBOARD_LEAVES_MS = 1000;
const DEFAULT_TRAVELERS = 2;

interface Props {
  isVisible: boolean;
  /** The member has answered the last page, or has pulled the sheet down. */
  onClose(): void;
  onChange(answers: VacationAnswers): void;
}

/** Asks where, when and how many, one page after the other. The answers stay for its next opening. */
export function VacationClassifiedSearchBottomSheet({ isVisible, onClose, onChange }: Props) {
  const dispatch = useDispatch();
  const [answers, setAnswers] = useState<VacationAnswers>({});
  const [page, setPage] = useState<Page>('location');
  const [awaitsKeyboard, setAwaitsKeyboard] = useState(false);
  useTimeout(() => setPage('calendar'), awaitsKeyboard && page === 'location' && KEYBOARD_LEAVES_MS);

  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [heights] = useState({ location: Math.round((height * 2) / 3), calendar: height - top, travelers: 350 });
  const snapPoints = useMemo(() => [heights[page]], [heights, page]);

  function answerLocation(location: VacationAnswers['location']) {
    setAnswers({ ...answers, location });
    if (isIos() && Keyboard.isVisible()) setAwaitsKeyboard(true);
    else setPage('calendar');
    Keyboard.dismiss();
  }

  function answerDates(calendar: VacationAnswers['calendar']) {
    setAnswers({ ...answers, calendar });
    setPage('travelers');
  }

  function submit(participantCount: number | undefined) {
    const allAnswers = omitAbsent({ ...answers, participantCount });
    setAnswers(allAnswers);
    onClose();
    if (allAnswers.location)
      dispatch(RecentLocationSearchSlice.actions.saveRecentLocationSearchRequest(allAnswers.location));
    onChange(allAnswers);
  }

  function closeAndRewind() {
    setPage('location');
    setAwaitsKeyboard(false);
    onClose();
  }

  return (
    <BottomSheet
      aria-label={t(`pages.${page}.title`)}
      isVisible={isVisible}
      onClose={closeAndRewind}
      snapPoints={snapPoints}
      topInset={top + METRICS.SPACING_52}
    >
      <Pager current={page}>
        {{
          location: <LocationScreen value={answers.location} onChange={answerLocation} />,
          calendar: (
            <ModalCalendarV2 value={answers.calendar} onSkip={() => setPage('travelers')} onChange={answerDates} />
          ),
          travelers: <CounterInput value={answers.participantCount ?? DEFAULT_TRAVELERS} onChange={submit} />,
        }}
      </Pager>
    </BottomSheet>
  );
}

/** The pages side by side, each under its title. No finger moves them. */
function Pager({ current, children }: { current: Page; children: Record<Page, ReactNode> }) {
  const index = PAGES.indexOf(current);
  const duration = METRICS.ANIMATE_MEDIUM;
  const position = useDerivedValue(() => withTiming(index, { duration }));
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(-100 * position.get()) / PAGES.length}%` }],
  }));

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.pages, slideStyle]}>
        {PAGES.map((page) => (
          <View key={page} {...(page !== current && dialogs.unreachableProps)} style={styles.page}>
            <BottomSheetTitle>{t(`pages.${page}.title`)}</BottomSheetTitle>
            {children[page]}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, ...dialogs.clippingStyle },
  pages: { ...StyleSheet.absoluteFill, width: `${100 * PAGES.length}%`, flexDirection: 'row' },
  page: { flex: 1, ...dialogs.clippingStyle },
});
