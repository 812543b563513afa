/*
 * Lets a user pick a tenant's picture and uploads it at once through the upload state that the
 * application shares. The hook keeps the state and the component only draws it, so a caller runs
 * the hook and passes its whole result down as props. A pick stores the local path, clears the
 * shared upload and starts a new one; the success action then brings the remote address. The
 * preview shows the local file during the upload and the remote one afterwards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { useTypedSelector } from '@/core/useTypedSelector';
import { withCameraCapability } from '@/forms/camera/withCameraCapability';
import type { PickedImage } from '@/platform/pictures/imagePicker';
import { UploadCareSelectors, UploadCareSlice } from '@/services/upload/UploadCareSlice';
import { IconDownload, IconImage } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { UploadableImage } from '@/ui/image/UploadableImage';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { t } from '../texts';

const { upload, success, reset } = UploadCareSlice.actions;
const TEXT_PREFIX = 'steps.tenant_list.add_tenant_modal.new_tenant.picture';
/**
 * Kept outside the component, so both pickers receive the same imageParams reference on each
 * render.
 */
const KEEP_ORIGINAL = {};

/**
 * Wrapped once, at module level: wrapping inside a render would create a new component type each
 * time, and React would remount the picker.
 */
const PickerBox = withCameraCapability(TrackedTouchableOpacity);
const PickerButton = withCameraCapability(FullWidthButton);

/** The whole application shares one upload: until a picture is picked here, what it holds is someone else's. */
export function usePictureUpload() {
  const dispatch = useDispatch();
  const { isFetching, progress, error } = useTypedSelector(UploadCareSelectors.metadata);
  // Nothing here clears it after the first pick, so the preview and its modify button stay on
  // screen from then on, even when the upload fails.
  const [pickedPath, setPickedPath] = useState<string>();
  const [pictureUrl, setPictureUrl] = useState<string>();

  useActionObserver(success, ({ payload }) => {
    if (!pickedPath) return;
    // Copy the address into local state before the reset, so that it no longer depends on what the
    // shared upload holds next.
    setPictureUrl(payload.imageUrl);
    dispatch(reset());
  });

  function pick(picked: PickedImage | PickedImage[]) {
    // The picker may hand over one picture or several: a single one becomes a list of one, [a, b]
    // flattens to a, b, and only the first is uploaded. An array must therefore hold at least one
    // picture.
    const [{ path, mime, filename }] = [picked].flat();
    setPickedPath(path);
    // Drop what the previous upload left before starting the next. In the opposite order the reset
    // would land on the upload just requested.
    dispatch(reset());
    dispatch(upload({ picture: { path, mime, filename } }));
  }

  // isUploading is already tied to a pick made here, but hasError is the raw shared state: read it
  // only once pickedPath is set, as the component does.
  return { pickedPath, pictureUrl, progress, hasError: !!error, isUploading: !!pickedPath && isFetching, pick };
}

export function TenantPicture(props: ReturnType<typeof usePictureUpload>) {
  const { pickedPath, pictureUrl, progress, hasError, isUploading, pick } = props;
  const pickerProps = { imageParams: KEEP_ORIGINAL, onImageSelected: pick };
  // After a failed upload this falls back to the last picture that did upload, or to undefined if
  // there was none, while hasError marks the failure.
  const uri = isUploading ? pickedPath : pictureUrl;

  // The shared progress is a fraction and the preview wants a percentage: 0.4 is passed as 40.
  return (
    <Column gap={METRICS.SPACING_8}>
      <View style={styles.tag}>
        <Tag isSmall tagTheme={TAG_THEMES.AD_CREATION_RECOMMENDED} />
      </View>
      <Row align="center" gap={METRICS.SPACING_8}>
        <IconImage size={16} color={COLORS.BLACK} />
        <Text size="small" fontWeight={600} style={styles.label}>
          {t(`${TEXT_PREFIX}.label`)}
        </Text>
      </Row>
      <Text size="small" style={styles.help}>
        {t(`${TEXT_PREFIX}.helpText`)}
      </Text>
      {pickedPath ? (
        <>
          <UploadableImage
            source={uri ? { uri } : undefined}
            progress={progress * 100}
            hasError={hasError}
            style={styles.preview}
          />
          <PickerButton {...pickerProps} type="secondary" text={t(`${TEXT_PREFIX}.modifyText`)} />
        </>
      ) : (
        <PickerBox {...pickerProps} aria-label={t(`${TEXT_PREFIX}.label`)} style={styles.box}>
          <IconDownload size={20} color={COLORS.BRAND} />
          <Text fontWeight={600} style={styles.action}>
            {t(`${TEXT_PREFIX}.actionText`)}
          </Text>
        </PickerBox>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start' },
  label: { color: COLORS.BLACK },
  help: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
  preview: { width: '100%', height: 200, overflow: 'hidden', borderRadius: 8 },
  box: {
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    padding: METRICS.SPACING_24,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.BRAND,
    borderRadius: 8,
  },
  action: { color: COLORS.BRAND },
});
