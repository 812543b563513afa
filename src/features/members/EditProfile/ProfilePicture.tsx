import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { withCameraCapability, type CameraCapabilityProps } from '@/forms/camera/withCameraCapability';
import { UploadCareSelectors } from '@/services/upload/UploadCareSlice';
import { IconCamera } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { GENDER_TYPE, UserImage } from '@/ui/avatar/UserImage';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { t } from '../MemberProfile/texts';

const CameraButton = withCameraCapability(TrackedTouchableOpacity);

/** Lies over the top of the page, so that nothing moves when it comes and goes. */
export function UploadProgress() {
  const progress = useTypedSelector(UploadCareSelectors.progress);
  return (
    <View style={styles.progress}>
      <ProgressBar value={progress * 100} />
    </View>
  );
}

interface Props extends Pick<CameraCapabilityProps, 'onImageSelected'> {
  uri?: string;
  isLocked: boolean;
}

export function ProfilePicture({ uri, isLocked, onImageSelected }: Props) {
  return (
    <View>
      <UserImage testID="profile_picture" source={{ uri }} gender={GENDER_TYPE.MAN} style={styles.picture} />
      <CameraButton
        aria-label={t('editProfilePicModal.title')}
        label={TOUCH.UPLOAD_PHOTO}
        disabled={isLocked}
        onImageSelected={onImageSelected}
        style={styles.button}
      >
        <IconCamera size={24} color={COLORS.WHITE} />
      </CameraButton>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { position: 'absolute', top: 0, width: '100%' },
  picture: { width: '100%', aspectRatio: 1, backgroundColor: COLORS.GREY_1 },
  button: {
    position: 'absolute',
    bottom: METRICS.SPACING_16,
    alignSelf: 'center',
    width: METRICS.GRID_56,
    height: METRICS.GRID_56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLORS.WHITE,
    borderRadius: METRICS.GRID_28,
    backgroundColor: COLORS.BRAND,
  },
});
