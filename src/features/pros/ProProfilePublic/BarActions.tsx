/*
 * Puts a share button, and a heart where one is wanted, in the bar of a professional's page.
 * Sharing only toggles local state that shows the sheet. The heart works from the member's
 * bookmarks in the store: it asks for them when they are not held, and a press made before they
 * arrive is kept until they do. Once they are known, a press adds or removes the bookmark.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { FavoriteButton } from '@/domain/classified-cards/components/favorite/FavoriteButton';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProShareSheet } from '@/domain/pros/components/profile/ProShareSheet';
import { ProfileBookmarksSelectors, ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { proT } from '@/domain/pros/texts';
import { translate } from '@/i18n/translate';
import { IconShare, IconShareIOS } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useKnown, usePressOnceKnown } from '@/ui/hooks/useKnown';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';

/**
 * Android only: the ripple may spread past the button's own bounds, up to this radius.
 */
const RIPPLE = { borderless: true, radius: 24 };

const { createProfileBookmarkRequest, getProfileBookmarksRequest, removeProfileBookmarkRequest } =
  ProfileBookmarksSlice.actions;

interface Props {
  /**
   * Required while the profile and its owner are optional, so the heart can already work before
   * either has loaded.
   */
  proProfileId: string;
  proProfile?: ProProfile;
  owner?: Partial<User>;
  /**
   * False on the professional's own page, where there is nobody else's profile to bookmark.
   */
  hasHeart: boolean;
}

/** Bookmarking and sharing, on the right of the page's bar. */
export function BarActions({ hasHeart, ...sheetProps }: Props) {
  const [isSharing, setSharing] = useState(false);
  const ShareIcon = isIos() ? IconShareIOS : IconShare;
  return (
    <View style={styles.row}>
      {hasHeart && <Heart profileId={sheetProps.proProfileId} />}
      <TrackedPressable
        label={TOUCH.SHARE}
        aria-label={proT('share')}
        android_ripple={RIPPLE}
        onPress={() => setSharing(true)}
        style={styles.button}
      >
        <ShareIcon size={METRICS.GRID_20} color={COLORS.BLACK} />
      </TrackedPressable>
      <ProShareSheet {...sheetProps} isVisible={isSharing} setModalVisible={setSharing} />
    </View>
  );
}

function Heart({ profileId }: { profileId: string }) {
  const dispatch = useDispatch();
  const profileBookmark = useTypedSelector((state) => ProfileBookmarksSelectors.ofProfile(state, profileId));
  const memberId = useTypedSelector(CurrentUserSelectors.memberId);
  // Tells "no bookmark for this profile" from "bookmarks not loaded": both leave `profileBookmark`
  // undefined, but only in the first case may a press act at once.
  const isKnown = !!useTypedSelector(ProfileBookmarksSelectors.isHeld);
  const status = useTypedSelector(ProfileBookmarksSelectors.status);
  // Bookmarks belong to a member, so without a member id nothing is requested.
  const ask = () => memberId && dispatch(getProfileBookmarksRequest({ memberId }));
  const knownBookmarks = useKnown({ isKnown, status, ask });
  const isSelected = !!profileBookmark;

  // The check serves the press that waited: if the bookmarks arrive with this profile among them,
  // no second one is created.
  const addBookmark = () => !profileBookmark && dispatch(createProfileBookmarkRequest({ profileId }));
  // Removing takes the whole bookmark, creating only the profile's id. This runs only when the
  // bookmarks are known; before that, `press` takes its place and never removes.
  const toggleBookmark = () =>
    profileBookmark ? dispatch(removeProfileBookmarkRequest({ profileBookmark })) : addBookmark();
  // Whoever presses before that is known wants the bookmark, and may find that they have it.
  const { press, isWaiting } = usePressOnceKnown(knownBookmarks, addBookmark);
  // True during a plain load as well as after an early press. It swaps the heart for a spinner but
  // does not disable the button, so a press during the load still counts.
  const isBusy = isWaiting || knownBookmarks.status === 'PENDING';

  return (
    <TrackedPressable
      testID="pro-heart"
      aria-label={translate('componentsSvgs:favorites')}
      aria-pressed={isSelected}
      aria-busy={isBusy}
      accessibilityState={{ selected: isSelected, busy: isBusy }}
      android_ripple={RIPPLE}
      onPress={isKnown ? toggleBookmark : press}
      style={styles.button}
    >
      {isBusy ? (
        <ActivityIndicator aria-hidden color={COLORS.BRAND} />
      ) : (
        <FavoriteButton
          isSelected={isSelected}
          size={METRICS.GRID_24}
          secondaryColor={COLORS.BLACK}
          isAccessible={false}
        />
      )}
    </TrackedPressable>
  );
}

/**
 * The fixed button size keeps the share icon in place when the heart gives way to its spinner. The
 * negative margin lets the row reach past the right edge of its container.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginRight: -METRICS.SPACING_12 },
  button: { alignItems: 'center', justifyContent: 'center', width: METRICS.GRID_44, height: METRICS.GRID_44 },
});
