import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { BottomSheetModal } from './BottomSheetModal';
import { Notice, type NoticeProps } from './Notice';

export interface NoticeSheetProps extends NoticeProps {
  isVisible: boolean;
  /** As the sheet starts to close, whatever closes it. */
  onClose(): void;
  /** Only its flag closes it; the system's back leaves the screen. */
  isLocked?: boolean;
  /** For one without title and text. It may hold markup. */
  'aria-label'?: string;
  /** At each opening. */
  onShown?(): void;
}

const MARKUP = /<[^>]*>/g;

/** No button closes the sheet by itself: its handler does, by the flag. */
export function NoticeSheet(props: NoticeSheetProps) {
  const { isVisible, onClose, isLocked, onShown, 'aria-label': label, ...noticeProps } = props;
  const reportShown = useEffectEvent(() => onShown?.());
  useEffect(() => {
    if (isVisible) reportShown();
  }, [isVisible]);

  return (
    <BottomSheetModal
      isVisible={isVisible}
      onClose={onClose}
      isLocked={isLocked}
      aria-label={noticeProps.title || (noticeProps.text ?? label)?.replace(MARKUP, '')}
    >
      <Notice {...noticeProps} />
    </BottomSheetModal>
  );
}
