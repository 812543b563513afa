import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { useNavigation } from '@/navigation/useNavigation';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { CommonFriends } from './CommonFriends';
import { SponseePreviewList, SponsorPreviewList } from './sponsorshipPreviews';

const VANITIES = [
  'camille-durand',
  'antoine-girard',
  'sophie-lefevre',
  'julien-marty',
  'marc-dubois',
  'charlotte-marquet',
];

/** For a signed-in member. */
export default function ProfileRelationsGallery() {
  const dispatch = useDispatch();
  const { getParam, setParams } = useNavigation<'USER_PROFILE'>();
  const vanity = getParam('vanity');
  useEffect(() => {
    if (vanity) dispatch(UserProfileSlice.actions.requestUserProfile({ vanity }));
  }, [dispatch, vanity]);

  return (
    <GalleryPage title="Relations">
      <Specimen name="Whose profile" isRow>
        {VANITIES.map((one) => (
          <Button
            key={one}
            size="small"
            type={one === vanity ? 'primary' : 'secondary'}
            text={one}
            onPress={() => setParams({ vanity: one })}
          />
        ))}
      </Specimen>
      {!!vanity && (
        <View key={vanity} style={styles.profile}>
          <View style={styles.margins}>
            <CommonFriends />
          </View>
          <SponsorPreviewList />
          <SponseePreviewList />
        </View>
      )}
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  profile: { marginHorizontal: -METRICS.SCALED.SPACING_24 },
  margins: { marginHorizontal: METRICS.SCALED.SPACING_16 },
});
