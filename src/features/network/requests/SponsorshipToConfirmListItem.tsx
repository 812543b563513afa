/*
 * Draws a received sponsorship request as a row that opens the sender's profile, with one button
 * to sponsor and one to ignore, and a placeholder of the same layout for loading. The relation is
 * normalised into a user for the name, the avatar and the profile link, while the raw relation
 * goes to the two answers. Sponsoring only opens the confirmation screen; ignoring sends its
 * request straight from the row. Both answers are recorded before they are dispatched.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AvatarWithBadge } from '@/domain/members/components/AvatarWithBadge';
import { memberName } from '@/domain/members/model/memberName';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';
import {
  IgnorePendingSponsorshipSelectors,
  IgnorePendingSponsorshipSlice,
} from '@/domain/network/store/decisionSlices';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { navigateToConfirmSponsorshipAction } from '@/navigation/destinations/sponsorship';
import { MAX_TITLE_FONT_SCALE, Text, upToLines } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { TAB_MARGINS } from '../TabSection';
import { Motivation } from './Motivation';
import { relationDecisionProperties } from './relationDecisionProperties';
import { t } from './texts';

interface Props {
  sponsorship: MemberRelation;
  /**
   * Used for the events alone, to tell where in the list the answer was given.
   */
  position: number;
}

/** A received request, with its two answers. */
export const SponsorshipToConfirmListItem = memo(function SponsorshipToConfirmListItem(props: Props) {
  const { sponsorship, position } = props;
  // `outward` carries the motivation written with the request; `inward` carries the relationship
  // the other member indicated and the status of their sponsorship.
  const { inward, outward } = sponsorship;
  const user = normalizeMemberRelation(sponsorship);
  // Called so that the memoised row follows a change of language.
  useLanguage();
  const dispatch = useDispatch();
  // The gender is that of the reader, not of the sender: the French sentence says “vous a
  // parrainée” or “vous a parrainé”.
  const gender = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.gender ?? 'other');
  // Looked up by vanity, so ignoring one request doesn't block the buttons of the other rows.
  const isIgnoring = useTypedSelector((state) => IgnorePendingSponsorshipSelectors.isFetchingFor(state, user.vanity));

  // Shared by both answers, so their events differ only in `response`.
  const track = (response: 'refer' | 'ignore') =>
    trackQvlEvent('referral - decision button clicked', {
      ...relationDecisionProperties(sponsorship),
      response,
      suggestion_position: position,
    });

  // Nothing is accepted yet: the whole relation is passed on, and the confirmation screen takes
  // over from there.
  function sponsor() {
    track('refer');
    dispatch(navigateToConfirmSponsorshipAction({ memberRelation: sponsorship, isRequest: true }));
  }

  // While this runs, both buttons are disabled, so the member can't ignore twice or sponsor a
  // request being ignored. The spinner shows on the ignore button alone.
  function ignore() {
    track('ignore');
    dispatch(IgnorePendingSponsorshipSlice.actions.requestIgnorePendingSponsorship(sponsorship));
  }

  // The buttons sit inside the pressable row, and the innermost one takes the touch, so answering
  // doesn't open the profile. A motivation takes precedence over the relationship, and with
  // neither the name stands alone. The first button offers to sponsor in return when
  // `inward.status` is `ACCEPTED`.
  return (
    <TrackedPressable
      testID={`request_${user.vanity}`}
      role="link"
      label={TOUCH.GO_TO_USER_PROFILE_ROW}
      onPress={() => dispatch(navigateToUserProfileAction(user))}
      style={styles.item}
    >
      <View style={styles.row}>
        <AvatarWithBadge person={normalizePerson({ user })} size={56} gamificationStatus={user.memberStatus} />
        <View style={styles.lines}>
          <Text fontWeight={600} numberOfLines={upToLines(1)} style={styles.name}>
            {memberName(user)}
          </Text>
          {!!outward.motivation && <Motivation text={outward.motivation} />}
          {!outward.motivation && !!inward.relationship && (
            <Text size="small" style={styles.relationship}>
              {t('relationship', { relationship: inward.relationship, gender })}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.buttons}>
        <Button
          size="medium"
          hasHaptic
          text={t(inward.status === 'ACCEPTED' ? 'sponsorBack' : 'sponsor')}
          isDisabled={isIgnoring}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          onPress={sponsor}
          style={styles.wide}
          buttonStyle={styles.button}
        />
        <Button
          size="medium"
          type="secondary"
          hasHaptic
          text={t('ignore')}
          isDisabled={isIgnoring}
          isLoading={isIgnoring}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          onPress={ignore}
          style={styles.narrow}
          buttonStyle={styles.button}
        />
      </View>
    </TrackedPressable>
  );
});

/** As high as a request of two lines. */
export const RequestPlaceholder = () => (
  <Skeleton testID="request_placeholder" style={styles.item}>
    <View style={styles.row}>
      <Bone width={56} height={56} radius={28} />
      <View style={styles.lines}>
        <Bone width="60%" height={METRICS.SPACING_24} />
        <Bone height={METRICS.SPACING_64} radius={8} />
      </View>
    </View>
    <View style={styles.buttons}>
      <View style={styles.wide}>
        <Bone height={METRICS.GRID_40} radius={8} />
      </View>
      <View style={styles.narrow}>
        <Bone height={METRICS.GRID_40} radius={8} />
      </View>
    </View>
  </Skeleton>
);

/**
 * The buttons share the width left by the gap as 3 to 2, so 60% goes to the first. On a narrow
 * screen it is 3 to 1.75, about 63%, which gives the longer label more room. The placeholder uses
 * the same styles, so changes here reach both.
 */
const styles = StyleSheet.create({
  item: { ...TAB_MARGINS, gap: METRICS.SPACING_16, paddingVertical: METRICS.SPACING_16 },
  row: { flexDirection: 'row', gap: METRICS.SPACING_16 },
  lines: { flex: 1, justifyContent: 'center', gap: METRICS.SPACING_4 },
  name: { color: COLORS.BLACK },
  relationship: { lineHeight: 20, color: COLORS.PAPER_1 },
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12 },
  wide: { flex: 3 },
  narrow: { flex: IS_NARROW ? 1.75 : 2 },
  button: { paddingHorizontal: METRICS.SPACING_4 },
});
