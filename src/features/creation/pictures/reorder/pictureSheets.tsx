/*
 * Holds the three sheets of the reorder page: the options of a picture, the question before a
 * deletion, and the warning before leaving with unfinished or failed uploads. They keep no state:
 * the page decides which is visible, and each choice goes back through a callback. The visibility
 * and closing props are passed on to the shared sheet components as they are.
 */
import { IconEditOutline, IconStarOutline, IconTrash } from '@/theme/icons/icons';
import { IconMibbleHiddenEyes, IconMibbleImage } from '@/theme/illustrations/illustrations';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { editorT, optionsT, reorderT } from './texts';

interface SheetProps {
  isVisible: boolean;
  onClose(): void;
}

interface QuestionProps extends SheetProps {
  onValidate(): void;
}

interface OptionsProps extends SheetProps {
  onSetAsMainPicture(): void;
  onEdit(): void;
  onDelete(): void;
}

/**
 * The actions only report the choice. The page then changes the view, which hides this sheet.
 */
export function PictureOptionsModal({ onSetAsMainPicture, onEdit, onDelete, ...sheet }: OptionsProps) {
  const items = [
    { text: optionsT('setAsCover'), icon: <IconStarOutline size={20} />, action: onSetAsMainPicture },
    { text: optionsT('editPicture'), icon: <IconEditOutline size={20} />, action: onEdit },
    {
      text: optionsT('delete'),
      icon: <IconTrash size={20} color={COLORS.ERROR} />,
      textStyle: { color: COLORS.ERROR },
      action: onDelete,
    },
  ];
  return <BottomSheetActions {...sheet} items={items} />;
}

export function BottomSheetDeletePhoto({ onValidate, ...sheet }: QuestionProps) {
  // Tracked here, so only a confirmed deletion counts: cancelling and dismissing both go through
  // onClose.
  function confirm() {
    trackQvlEvent('ad creation - editing a photo', { editing_action: 'delete' });
    onValidate();
  }

  return (
    <NoticeSheet
      {...sheet}
      title={editorT('deleteModal.title')}
      text={editorT('deleteModal.description')}
      buttons={[
        { text: editorT('deleteModal.confirm'), onPress: confirm },
        { text: editorT('deleteModal.cancel'), type: 'secondary', onPress: sheet.onClose },
      ]}
    />
  );
}

/** Of the uploads that still run, or else of those that failed. */
export function BottomSheetErroredPictureWarning(props: QuestionProps & { uploadingPicturesCount: number }) {
  // The count is renamed because the plural in the title expects that name.
  const { uploadingPicturesCount: count, onValidate, ...sheet } = props;
  // Running uploads take precedence: two running and one failed give the uploading text. A count
  // of 0 means a failure, as the page shows this sheet only when there is one or the other. The
  // text follows if the last upload ends while the sheet is open.
  const textKey = count > 0 ? 'uploadingPictures' : 'erroredPictures';
  const Mascot = count > 0 ? IconMibbleImage : IconMibbleHiddenEyes;
  // The names of the texts run against those of the callbacks: the main button, "continue", stays
  // on the page through onClose, and the secondary one, "cancel", leaves it through onValidate.
  return (
    <NoticeSheet
      {...sheet}
      picture={<Mascot size={80} />}
      title={reorderT(`bottomSheet.${textKey}.title`, { count })}
      text={reorderT(`bottomSheet.${textKey}.description`)}
      buttons={[
        { text: reorderT(`bottomSheet.${textKey}.continue`), onPress: sheet.onClose },
        { text: reorderT(`bottomSheet.${textKey}.cancel`), type: 'secondary', onPress: onValidate },
      ]}
    />
  );
}
