import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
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
import { TrackedPressable } from '@/ui/touch/TrackedPressable';

const RIPPLE = { borderless: true, radius: 24 };

const { createProfileBookmarkRequest, removeProfileBookmarkRequest } = ProfileBookmarksSlice.actions;

interface Props {
  proProfileId: string;
  proProfile?: ProProfile;
  owner?: Partial<User>;
  hasHeart: boolean;
}

/** Bookmarking and sharing, on the right of the page's bar. */
export function BarActions({ hasHeart, ...shared }: Props) {
  const [isSharing, setSharing] = useState(false);
  const ShareIcon = isIos() ? IconShareIOS : IconShare;
  return (
    <View style={styles.row}>
      {hasHeart && <Heart profileId={shared.proProfileId} />}
      <TrackedPressable
        label={TOUCH.SHARE}
        aria-label={proT('share')}
        android_ripple={RIPPLE}
        onPress={() => setSharing(true)}
        style={styles.button}
      >
        <ShareIcon size={METRICS.GRID_20} color={COLORS.BLACK} />
      </TrackedPressable>
      <ProShareSheet {...shared} isVisible={isSharing} setModalVisible={setSharing} />
    </View>
  );
}

function Heart({ profileId }: { profileId: string }) {
  const dispatch = useDispatch();
  const profileBookmark = useTypedSelector((state) => ProfileBookmarksSelectors.ofProfile(state, profileId));
  const isSelected = !!profileBookmark;
  const toggle = () =>
    dispatch(
      profileBookmark ? removeProfileBookmarkRequest({ profileBookmark }) : createProfileBookmarkRequest({ profileId }),
    );

  return (
    <TrackedPressable
      testID="pro-heart"
      aria-label={translate('componentsSvgs:favorites')}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      android_ripple={RIPPLE}
      onPress={toggle}
      style={styles.button}
    >
      <FavoriteButton
        isSelected={isSelected}
        size={METRICS.GRID_24}
        secondaryColor={COLORS.BLACK}
        isAccessible={false}
      />
    </TrackedPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginRight: -METRICS.SPACING_12 },
  button: { alignItems: 'center', justifyContent: 'center', width: METRICS.GRID_44, height: METRICS.GRID_44 },
});
