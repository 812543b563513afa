/*
 * Tells the viewer which friends they share with the member of the profile, as overlapping faces
 * and a sentence in one pressable row that opens the full list. `CommonFriends` fetches a short
 * preview and the total, and draws nothing until both the member and the friends are known. The
 * same pair goes to `Faces` and `Sentence`: the preview gives the people to show or name, the
 * total decides the form.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { navigateToAllCommonFriendsAction } from '@/navigation/destinations/members';
import { IconArrowRight } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { Separator } from '@/ui/layout/Separator';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { userProfileScreenT as t } from './texts';
import { useRelationPreview } from './useRelationPreview';
import { useViewedProfile } from './useViewedProfile';

/**
 * Counts places in the row of faces, the "+" bubble included.
 */
const MAX_SHOWN = 2;
const FACE_SIZE = 34;
const OVERLAP = 10;

interface Friends {
  /** The first of them. */
  commonFriends: User[];
  /**
   * The total, which may be greater than the length of `commonFriends`.
   */
  nbCommonFriends: number;
}

function Faces({ commonFriends, nbCommonFriends }: Friends) {
  const nbMore = nbCommonFriends - MAX_SHOWN;
  // With a total of 2, `nbMore` is 0 and both faces show. With 5 it is 3: one face shows and the
  // bubble takes the second place. With 1 it is -1: one face and no bubble.
  const shownFriends = commonFriends.slice(0, nbMore === 0 ? MAX_SHOWN : MAX_SHOWN - 1);
  // Hidden from screen readers, as the sentence beside it names the friends. The falling `zIndex`,
  // 2 then 1, keeps the first face above the second.
  return (
    <View aria-hidden style={styles.faces}>
      {shownFriends.map((user, index) => (
        <View
          key={user.vanity}
          testID="common_friend"
          style={[index > 0 && styles.overlapping, { zIndex: MAX_SHOWN - index }]}
        >
          <Avatar person={normalizePerson({ user })} size={FACE_SIZE} />
        </View>
      ))}
      {commonFriends.length >= MAX_SHOWN && nbMore > 0 && (
        <View style={[styles.overlapping, styles.bubble]}>
          <Text size={16} allowFontScaling={false} style={styles.text}>
            +
          </Text>
        </View>
      )}
    </View>
  );
}

const boldText = (text?: string) => (
  <Text fontWeight={600} style={styles.bold}>
    {text}
  </Text>
);

/**
 * The form follows the total, not the preview's length. 1 names the first friend, 2 names both,
 * and 5 names both and counts 3 others.
 */
function Sentence({ commonFriends: [first, second], nbCommonFriends: count }: Friends) {
  const [firstName, secondName] = [boldText(first?.firstName), boldText(second?.firstName)];
  const and = t('commonFriends.and');
  // JSX drops the line breaks between elements, so the space before "and" has to be written out as
  // `{' '}`.
  return (
    <Text style={[styles.text, styles.sentence]}>
      {t('commonFriends.have')} {firstName}
      {count === 1 && <> {t('commonFriends.common')}</>}
      {count === 2 && (
        <>
          {' '}
          {and} {secondName} {t('commonFriends.commons')}
        </>
      )}
      {count > 2 && (
        <>
          , {secondName} {and} {boldText(t('commonFriends.other', { count: count - 2 }))}
        </>
      )}
    </Text>
  );
}

/**
 * `onPress` is taken out, and the rest goes unchanged to both parts so that they agree on the
 * numbers.
 */
function CommonFriendsSection({ onPress, ...friends }: Friends & { onPress(): unknown }) {
  return (
    <TouchableOpacity style={styles.row} onPress={onPress}>
      <Faces {...friends} />
      <Sentence {...friends} />
      <IconArrowRight size={12} />
    </TouchableOpacity>
  );
}

/** Those whom the viewer and the route's member both know. The profile gives it its side margins. */
export function CommonFriends() {
  const dispatch = useDispatch();
  const { vanity, member, isOwn, isViewerPending } = useViewedProfile();
  // `nbResults` has no default: undefined and 0 both hide the section below.
  const { items = [], isFetching, nbResults } = useRelationPreview('commonFriends', vanity, 3);
  // Waiting for the viewer avoids showing the row before it is known whether the profile is their
  // own.
  if (!member || isOwn || isViewerPending || isFetching || !nbResults) return null;

  return (
    <View style={styles.strip}>
      <Separator style={styles.rule} />
      <CommonFriendsSection
        commonFriends={items}
        nbCommonFriends={nbResults}
        onPress={() => dispatch(navigateToAllCommonFriendsAction(vanity))}
      />
      <Separator style={styles.rule} />
    </View>
  );
}

/**
 * The bubble has the size of a face and half of it as radius, 17, which makes it a circle. `flex`
 * on the sentence gives it the width left between the faces and the arrow, where it can wrap.
 */
const styles = StyleSheet.create({
  strip: { marginBottom: METRICS.SCALED.SPACING_24 },
  rule: { marginVertical: 0, marginHorizontal: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(72),
    gap: METRICS.SPACING_16,
    paddingVertical: METRICS.SPACING_8,
  },
  faces: { flexDirection: 'row' },
  overlapping: { marginLeft: -OVERLAP },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FACE_SIZE,
    height: FACE_SIZE,
    borderRadius: FACE_SIZE / 2,
    backgroundColor: COLORS.GREY_1,
  },
  text: { color: COLORS.BLACK },
  sentence: { flex: 1 },
  bold: { letterSpacing: 1 },
});
