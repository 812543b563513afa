import { StyleSheet, View } from 'react-native';
import { IconCross } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { ImageBackground } from '@/ui/image/ImageBackground';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { withCameraCapability } from '../camera/withCameraCapability';
import { t } from './texts';

export interface FileUploadInputProps {
  label?: string;
  /** Only greys the label. */
  isDisabled?: boolean;
  /** The address of the picture: a file of the device after a pick. */
  value?: string | null;
  onChange?(address: string | undefined): void;
  title?: string;
  helpText?: string;
  actionText?: string;
}

const PickButton = withCameraCapability(FullWidthButton);
const IMAGE_PARAMS = { cropping: false, includeBase64: false };

/** A box that invites to pick a picture, then shows it. Sending the file is the form's affair. */
export function FileUploadInput(props: FileUploadInputProps) {
  const { label, isDisabled, value, onChange, title, helpText, actionText } = props;
  return (
    <View role="group" aria-label={label}>
      {!!label && (
        <Text size="small" fontWeight={600} style={[styles.label, isDisabled && styles.disabledLabel]}>
          {label}
        </Text>
      )}
      <View testID="upload-box" style={[styles.box, !value && styles.empty]}>
        {value ? (
          <>
            <ImageBackground
              accessible
              accessibilityLabel={t('picture')}
              source={{ uri: value }}
              style={styles.picture}
            />
            <TrackedTouchableOpacity
              aria-label={t('remove')}
              onPress={() => onChange?.(undefined)}
              style={styles.remove}
            >
              <IconCross size={16} color={COLORS.BLACK} />
            </TrackedTouchableOpacity>
          </>
        ) : (
          <>
            {!!title && <Text style={styles.title}>{title}</Text>}
            {!!helpText && (
              <Text size={15} style={styles.helpText}>
                {helpText}
              </Text>
            )}
            <PickButton
              type="secondary"
              text={actionText}
              imageParams={IMAGE_PARAMS}
              onImageSelected={(image) => Array.isArray(image) || onChange?.(image.path)}
              style={styles.pick}
            />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { lineHeight: 24, color: COLORS.PAPER_1 },
  disabledLabel: { color: COLORS.GREY_3 },
  box: {
    width: '100%',
    aspectRatio: 1.703125,
    marginTop: METRICS.SCALED.SPACING_4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: COLORS.GREY_2,
  },
  empty: { borderStyle: 'dashed', paddingHorizontal: METRICS.SPACING_16 },
  title: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  helpText: { marginTop: METRICS.SPACING_2, lineHeight: 24, textAlign: 'center', color: COLORS.GREY_3 },
  pick: { width: 'auto', maxWidth: '100%', marginTop: 10 },
  picture: { ...StyleSheet.absoluteFill },
  remove: {
    position: 'absolute',
    top: METRICS.SCALED.SPACING_8,
    right: METRICS.SCALED.SPACING_8,
    width: scale(40),
    height: scale(40),
    borderRadius: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.GREY_1,
  },
});
