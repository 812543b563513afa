/*
 * Tells the owner whether an ad can be boosted now, and offers the button if so. One function
 * turns the boost history into a title, a text and perhaps `canBoost`, and the component draws
 * whatever it gets. `canBoost` alone separates the offer from a refusal: it decides the colour,
 * the icon and the button.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/i18n/dates/formatDate';
import { IconClockOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { delayUntil, getHasBeenRecentlyCreated } from '../../model/boostRules';
import type { ClassifiedBoosterStatus } from '../../model/ClassifiedBoosterStatus';
import { t as boostT } from '../boost/texts';
import { UpwardArrow } from '../UpwardArrow';
import { t } from './texts';

/**
 * The first case that fits wins: planned push-ups, then a recent ad, then the wait after a
 * push-up, and at last the offer. Just the offer sets `canBoost`; elsewhere it is undefined and
 * counts as no. An ad without a history gets the empty default, and so can reach the offer.
 */
function bannerOf(history: Partial<ClassifiedBoosterStatus> = {}) {
  const { remainingOccurrences = 0, plannedPushUpDate, nextAllowedPushUpDate, lastPushUpDate: last } = history;
  // Both are needed: a count without a planned date has no delay to tell, and goes on to the next
  // cases.
  if (remainingOccurrences > 0 && plannedPushUpDate) {
    const { unit, count } = delayUntil(plannedPushUpDate);
    return {
      title: t('boosterBanner.remainingOccurences.title', { value: remainingOccurrences }),
      text: t(`boosterBanner.remainingOccurences.description.${unit}`, { diff: count }),
    };
  }
  if (getHasBeenRecentlyCreated(history)) {
    return { title: boostT('warning.recently_created.title'), text: boostT('warning.recently_created.description') };
  }
  // The clock is read at each render. With 14:30 as the next allowed time, 14:29 is refused and
  // 14:30 is offered. A date that can't be parsed gives NaN, for which the comparison is false, so
  // it doesn't block a boost.
  if (nextAllowedPushUpDate && Date.parse(nextAllowedPushUpDate) > Date.now()) {
    return { title: t('boosterBanner.lessThanOneHour.title'), text: t('boosterBanner.lessThanOneHour.description') };
  }
  // Without a last push-up `when` stays empty, and so does the text, whose line is then not drawn.
  const when = last && { date: formatDate(last, 'do MMMM'), time: formatDate(last, 'HH:mm') };
  return { canBoost: true, title: t('boosterBanner.title'), text: when && t('boosterBanner.lastBoostDate', when) };
}

interface Props {
  boostAction(): void;
  boostHistory?: ClassifiedBoosterStatus;
}

/** Offers a boost, or says why there can't be one now. */
export function BoosterBanner({ boostAction, boostHistory }: Props) {
  const { canBoost, title, text } = bannerOf(boostHistory);
  // `boostAction` is wrapped so that it doesn't receive the press event as an argument.
  return (
    <View style={styles.banner}>
      <View style={styles.row}>
        <View style={[styles.square, { backgroundColor: canBoost ? COLORS.BRAND_LIGHTER : COLORS.WARNING_LIGHT }]}>
          {canBoost ? (
            <View>
              <UpwardArrow size={20} color={COLORS.BRAND} />
            </View>
          ) : (
            <IconClockOutline size={20} color={COLORS.WARNING_DARK} />
          )}
        </View>
        <View style={styles.words}>
          <Text fontWeight={600} style={styles.title}>
            {title}
          </Text>
          {!!text && (
            <Text size="small" style={styles.text}>
              {text}
            </Text>
          )}
        </View>
      </View>
      {canBoost && (
        <FullWidthButton
          size="medium"
          text={t('boosterBanner.button')}
          textStyle={styles.buttonText}
          onPress={() => boostAction()}
        />
      )}
    </View>
  );
}

const { SPACING_2, SPACING_12, SPACING_16, GRID_48 } = METRICS;

const styles = StyleSheet.create({
  banner: { gap: SPACING_16, padding: SPACING_16, borderRadius: 8, borderWidth: 1, borderColor: COLORS.GREY_2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING_12 },
  square: { width: GRID_48, height: GRID_48, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  words: { flex: 1, gap: SPACING_2 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  text: { lineHeight: 20, color: COLORS.GREY_3 },
  buttonText: { fontSize: 18 },
});
