import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { MessageAttachment } from '@/domain/messaging/model/Message';
import { explainRefusal } from '@/forms/camera/explainRefusal';
import { Keyboard } from '@/platform/input/Keyboard';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { IconCameraOutlined, IconDocument, IconImage, IconPaperClip } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { pickAttachments, type AttachmentSource } from './pickAttachments';
import { attachmentT as t } from './texts';

const SOURCES = [
  ['camera', IconCameraOutlined],
  ['gallery', IconImage],
  ['documents', IconDocument],
] as const;

interface Props {
  /** How many may still be added. */
  maximumAttachments: number;
  onAttachmentsSelected(attachments: MessageAttachment[]): void;
  onPressButtonEventTracker?(): void;
}

export function AttachmentButton({ maximumAttachments, onAttachmentsSelected, onPressButtonEventTracker }: Props) {
  const dispatch = useDispatch();
  const [isVisible, setVisible] = useState(false);

  function offerSources() {
    onPressButtonEventTracker?.();
    if (maximumAttachments < 1) {
      dispatch(ToastSlice.actions.pushInfo({ message: { text: t('maxAttachmentsReached') } }));
      return;
    }
    Keyboard.dismiss();
    setVisible(true);
  }

  async function pick(source: AttachmentSource) {
    setVisible(false);
    const failureToast = { toast: 'pick of attachments', text: t('pickFailed') };
    dispatch(withdrawFailure(failureToast));
    try {
      const picked = await pickAttachments(source, maximumAttachments);
      if (picked.length) onAttachmentsSelected(picked);
    } catch (error) {
      if (explainRefusal(error)) return;
      errorReporting.captureException(error);
      dispatch(tellFailure(failureToast));
    }
  }

  return (
    <>
      <Button
        type="secondary"
        size="medium"
        aria-label={t('addAttachmentModal.title')}
        icon={<IconPaperClip size={METRICS.GRID_16} />}
        onPress={offerSources}
        buttonStyle={styles.button}
      />
      <BottomSheetActions
        isVisible={isVisible}
        onClose={() => setVisible(false)}
        title={t('addAttachmentModal.title')}
        items={SOURCES.map(([source, Icon]) => ({
          label: source,
          text: t(`addAttachmentModal.${source}Button`),
          icon: <Icon size={METRICS.GRID_16} />,
          action: () => pick(source),
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { width: METRICS.GRID_40, paddingHorizontal: 0 } });
