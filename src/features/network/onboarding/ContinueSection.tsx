/*
 * Draws the onboarding's continue button and, below it, the people already asked or a hint to ask
 * someone. The store decides whether the button is enabled, through the rules in `continueRules`.
 * Pressing it records the event, then marks the onboarding as done and the member as logged in. A
 * press while it is disabled is recorded as well.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { normalizePersons } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { normalizeMemberRelationList } from '@/domain/network/model/RelationMember';
import { SentMotivatedRequestsSelectors } from '@/domain/network/store/SentMotivatedRequestsSlice';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { canContinue, isAdmitted } from './continueRules';
import { MembersPicturesRow } from './MembersPicturesRow';
import { continueT as t } from './texts';

/**
 * The state tells a press that leaves the onboarding from one on the disabled button.
 */
const trackPress = (state: 'active' | 'inactive') => trackQvlEvent('onboarding - continue button clicked', { state });

/** The way out of the onboarding, for a screen's footer. */
export function ContinueSection() {
  const dispatch = useDispatch();
  const isDisabled = !useTypedSelector(canContinue);
  const isMember = useTypedSelector(isAdmitted);
  // Without a list yet, the section looks as it does with no requests.
  const requests = useTypedSelector(SentMotivatedRequestsSelectors.items) ?? [];
  const persons = normalizePersons({ users: normalizeMemberRelationList(requests) });

  function finish() {
    // Recorded before the dispatches that end the onboarding.
    trackPress('active');
    // In this order: nothing is opened for a member who is still onboarding.
    dispatch(CurrentUserSlice.actions.setHasDoneOnboarding());
    dispatch(CurrentUserSlice.actions.setLoggedIn());
  }

  // The disabled button doesn't report presses, so a transparent cover lies over it to catch them.
  // It is kept out of the accessibility tree and the tab order, since it does nothing for the
  // member. The hint appears for a newcomer who has asked nobody; an admitted member with no
  // requests sees neither pictures nor text.
  return (
    <>
      <View>
        <FullWidthButton
          text={t('continueButton')}
          label={TOUCH.QUIT_ONBOARDING}
          isDisabled={isDisabled}
          onPress={finish}
        />
        {isDisabled && (
          <Pressable
            testID="continue_cover"
            accessible={false}
            tabIndex={-1}
            onPress={() => trackPress('inactive')}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={styles.details}>
        {persons.length > 0 && <MembersPicturesRow persons={persons} />}
        {(persons.length > 0 || !isMember) && (
          <Text size="tiny" style={[styles.text, !persons.length && styles.hint]}>
            {persons.length ? t('details.enabled', { count: persons.length }) : t('details.disabled')}
          </Text>
        )}
      </View>
    </>
  );
}

/**
 * The minimum height keeps the row's space when it has nothing to show.
 */
const styles = StyleSheet.create({
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_8,
    minHeight: METRICS.GRID_36,
  },
  text: { flexShrink: 1, lineHeight: 18, color: COLORS.BLACK },
  hint: { textAlign: 'center', color: COLORS.PAPER_1 },
});
