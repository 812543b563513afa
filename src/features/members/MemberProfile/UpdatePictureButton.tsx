/*
 * Lets members change their own picture from one button, by way of a menu and two further sheets.
 * `openSheet` names the one sheet that is open, and `bind` turns it into the props of each, so two
 * are never visible together. The menu leads to the image picker, the advice or the deletion
 * prompt, and the last two can lead back to it. The outcome leaves as a dispatched upload or
 * deletion; nothing about the picture is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { MembersSlice } from '@/domain/members/store/MembersSlice';
import { pickImage } from '@/forms/camera/pickImage';
import type { ImageParams, ImageSource } from '@/platform/pictures/imagePicker';
import { IconCameraOutlined, IconEditOutline, IconImage, IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { BottomSheetActions, type BottomSheetActionItem } from '@/ui/sheet/BottomSheetActions';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { ClickableText } from '@/ui/text/ClickableText';
import { HowToModal } from './HowToModal';
import { t } from './texts';

const { uploadProfilePic, deleteProfilePic } = MembersSlice.actions;

/**
 * Used for the library and the camera alike. The equal sides ask for a square picture.
 */
const PORTRAIT_PARAMS: ImageParams = {
  width: 1024,
  height: 1024,
  cropping: true,
  cropperCircleOverlay: true,
  useFrontCamera: true,
};

type Sheet = 'MENU' | 'HOW_TO' | 'DELETE_CONFIRMATION';

/** Adds, replaces or deletes the member's own picture. */
export function UpdatePictureButton({ hasNoPic }: { hasNoPic: boolean }) {
  const dispatch = useDispatch();
  // Undefined while no sheet is open.
  const [openSheet, setOpenSheet] = useState<Sheet>();
  // A sheet that gives way to another closes too, and must not take that one with it.
  const bind = (sheet: Sheet) => ({
    isVisible: openSheet === sheet,
    // The updater sees the latest state, not that of the render. When the menu opens the advice,
    // `now` is already 'HOW_TO' as the menu's own close arrives, so it is kept; a plain close
    // finds 'MENU' and clears it.
    onClose: () => setOpenSheet((now) => (now === sheet ? undefined : now)),
  });

  // The menu is closed before the picker is awaited, so it does not stay open behind it.
  async function pick(source: ImageSource) {
    setOpenSheet(undefined);
    const image = await pickImage(source, PORTRAIT_PARAMS);
    // Picking may yield nothing or an array: only a single image is uploaded.
    if (image && !Array.isArray(image)) dispatch(uploadProfilePic({ image }));
  }

  // Reached from the confirmation alone, never straight from the menu.
  function remove() {
    setOpenSheet(undefined);
    dispatch(deleteProfilePic());
  }

  // Offered whether or not there is a picture, as an upload serves both to add and to replace.
  const sources: BottomSheetActionItem[] = [
    {
      label: 'gallery',
      text: t('editProfilePicModal.galleryButton'),
      icon: <IconImage size={16} color={COLORS.BLACK} />,
      action: () => pick('library'),
    },
    {
      label: 'camera',
      text: t('editProfilePicModal.cameraButton'),
      icon: <IconCameraOutlined size={16} color={COLORS.BLACK} />,
      action: () => pick('camera'),
    },
  ];
  // Kept apart from the sources because it joins the menu only when there is a picture to delete.
  // Its action deletes nothing yet: it swaps the menu for the confirmation.
  const removal: BottomSheetActionItem = {
    label: 'delete',
    text: t('editProfilePicModal.deleteButton'),
    textStyle: styles.removal,
    icon: <IconTrash size={16} color={COLORS.ERROR} />,
    action: () => setOpenSheet('DELETE_CONFIRMATION'),
  };

  // Cancelling the deletion sets 'MENU' again, so the member returns to the choices instead of
  // leaving the flow.
  return (
    <>
      <Button
        size="medium"
        type={hasNoPic ? 'primary' : 'secondary'}
        aria-label={t('editProfilePicModal.title')}
        icon={
          hasNoPic ? (
            <IconCameraOutlined size={20} color={COLORS.WHITE} />
          ) : (
            <IconEditOutline size={20} color={COLORS.BLACK} />
          )
        }
        onPress={() => setOpenSheet('MENU')}
      />
      <BottomSheetActions
        {...bind('MENU')}
        title={t('editProfilePicModal.title')}
        items={hasNoPic ? sources : [...sources, removal]}
      >
        <View style={styles.explainer}>
          <Text style={styles.text}>{t('editProfilePicModal.explainer')}</Text>
          <ClickableText fontWeight={700} onPress={() => setOpenSheet('HOW_TO')} style={[styles.text, styles.link]}>
            {t('editProfilePicModal.howToButton')}
          </ClickableText>
        </View>
      </BottomSheetActions>
      <HowToModal {...bind('HOW_TO')} onOpenMenu={() => setOpenSheet('MENU')} />
      <NoticeSheet
        {...bind('DELETE_CONFIRMATION')}
        title={t('deleteProfilePicModal.title')}
        buttons={[
          { text: t('deleteProfilePicModal.deleteButton'), type: 'warning', onPress: remove },
          { text: t('deleteProfilePicModal.cancelButton'), type: 'secondary', onPress: () => setOpenSheet('MENU') },
        ]}
      />
    </>
  );
}

/**
 * `link` is applied after `text`, so its colour replaces the black one.
 */
const styles = StyleSheet.create({
  explainer: { paddingHorizontal: METRICS.SPACING_24 },
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  link: { paddingVertical: METRICS.SPACING_12, color: COLORS.BRAND },
  removal: { color: COLORS.ERROR },
});
