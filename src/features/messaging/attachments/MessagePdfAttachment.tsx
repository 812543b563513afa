import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { AttachmentStatus } from '@/domain/messaging/model/MessageStateType';
import { FileViewSelectors, FileViewSlice } from '@/domain/messaging/store/FileViewSlice';
import { IconPdf } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { SendFailure } from './SendFailure';

const PROGRESS_WHILE_WAITING = 5;

interface Props extends Partial<AttachmentStatus> {
  url?: string;
  filename: string;
  onDisplayAttachmentEventTracker?(): void;
}

/** A document that uploads, or that a press downloads and opens. */
export function MessagePdfAttachment({ url, filename, transferStatus, progress, ...props }: Props) {
  const dispatch = useDispatch();
  const isOpening = useTypedSelector((state) => FileViewSelectors.viewFileStatus(state, url) === 'PENDING');
  const isWaiting = transferStatus === 'WAITING_FOR_TRANSFER';
  const isUploading = isWaiting || transferStatus === 'TRANSFERRING';

  function open() {
    if (!url) return;
    props.onDisplayAttachmentEventTracker?.();
    dispatch(FileViewSlice.actions.viewFile({ url, filename }));
  }

  return (
    <PureMessagePdfAttachment
      filename={filename}
      isLoading={transferStatus ? isUploading : isOpening || !url}
      progress={isWaiting ? PROGRESS_WHILE_WAITING : isUploading ? progress : undefined}
      error={transferStatus === 'FAILURE'}
      isDisabled={!url || isOpening}
      onPress={open}
    />
  );
}

interface CardProps {
  filename: string;
  isLoading: boolean;
  progress?: number;
  error: boolean;
  isDisabled: boolean;
  onPress(): void;
}

function PureMessagePdfAttachment({ filename, isLoading, progress, error, isDisabled, onPress }: CardProps) {
  return (
    <View>
      <RipplePressable
        aria-busy={isLoading}
        disabled={isDisabled}
        backgroundRippleColor={BackgroundRippleColor.GREY}
        onPress={onPress}
        style={[styles.card, error && styles.failed]}
      >
        <View style={styles.row}>
          <View style={styles.icon}>
            <IconPdf size={METRICS.GRID_32} />
            {isLoading && <ActivityIndicator aria-hidden color={COLORS.BRAND} style={styles.spinner} />}
          </View>
          <View style={styles.texts}>
            <Text size="small" fontWeight={600} style={styles.name}>
              {filename}
            </Text>
            <Text size="tiny" style={styles.kind}>
              PDF
            </Text>
          </View>
        </View>
        <View style={styles.strip}>
          {progress !== undefined && <ProgressBar value={progress} primaryColor={COLORS.BRAND_LIGHTER} />}
        </View>
      </RipplePressable>
      {error && <SendFailure />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_2 },
  failed: { borderWidth: 2, borderColor: COLORS.ERROR },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    padding: METRICS.SPACING_8,
    paddingBottom: METRICS.SPACING_4,
  },
  icon: { width: METRICS.GRID_40, height: METRICS.GRID_40, alignItems: 'center', justifyContent: 'center' },
  spinner: { ...StyleSheet.absoluteFill, backgroundColor: `${COLORS.WHITE}e6` },
  texts: { flex: 1, minWidth: 0 },
  name: { lineHeight: 20, color: COLORS.BLACK },
  kind: { color: COLORS.GREY_3 },
  strip: { height: METRICS.GRID_4 },
});
