/*
 * Draws one directory result: avatar, name, number of sponsors with the city, and a button that
 * opens the screen for asking that member. The press is recorded as the start of a request;
 * sending it is a separate step. The row is memoised, so it is drawn again when its `user` object
 * or something its hooks follow changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { memberName } from '@/domain/members/model/memberName';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToReferralRequestAction } from '@/navigation/destinations/sponsorship';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { resultT as t } from './texts';
import { trackMotivatedRequest } from './trackMotivatedRequest';

/**
 * The highest number written exactly: 50 gives “50 Sponsors”, 51 gives “50+ Sponsors”.
 */
const MAX_SPONSORS_SHOWN = 50;

/** A member whom a newcomer may ask for a sponsorship. */
export const DirectoryResultItem = memo(function DirectoryResultItem({ user }: { user: Partial<User> }) {
  // The value isn't used: the call is there so that a memoised row follows a change of language.
  useLanguage();
  const dispatch = useDispatch();
  // A missing number reads as no sponsors.
  const count = user.nbSponsors ?? 0;
  const sponsors =
    count > MAX_SPONSORS_SHOWN ? t('maxSponsors', { max: MAX_SPONSORS_SHOWN }) : t('sponsors', { count });

  // The event goes out first, and counts the intention even if the member then gives up writing.
  function ask() {
    trackMotivatedRequest('start_not_yet_request_motivated', user);
    dispatch(navigateToReferralRequestAction(user));
  }

  // Without a city the line holds the sponsors alone, with no bullet left hanging.
  return (
    <View testID={`result_${user.vanity}`} style={styles.row}>
      <Avatar person={normalizePerson({ user })} size={80} />
      <View style={styles.column}>
        <Text fontWeight={600} numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {memberName(user)}
        </Text>
        <Text size="small" style={styles.info}>
          {user.city ? `${sponsors} • ${user.city}` : sponsors}
        </Text>
        <FullWidthButton size="medium" text={t('askForSponsorshipButton')} buttonStyle={styles.button} onPress={ask} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    minHeight: 120,
    paddingVertical: METRICS.SPACING_12,
  },
  column: { flex: 1 },
  name: { lineHeight: 24, color: COLORS.BLACK },
  info: { marginBottom: METRICS.SPACING_8, lineHeight: 20, color: COLORS.GREY_3 },
  // The French text then keeps to one line on a narrow phone.
  button: { paddingHorizontal: METRICS.SPACING_4 },
});
