/*
 * Draws a small round button that opens a bottom sheet with three actions: go to the developer
 * page, clear the stored state, or log out. useModal holds whether the sheet is shown; the button
 * opens it, and a row closes it after running its action. Navigation and logout leave as Redux
 * actions, while clearing also reaches the cookies, which live outside the store.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { clearSnapshotRequest } from '@/core/persistence/PersistentSlice';
import { navigateToDevConfig } from '@/navigation/destinations/application';
import { clearCookiesAnyway } from '@/platform/web/cookies';
import { IconCross, IconLogout, IconSettingsOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { useModal } from '@/ui/sheet/useModal';
import { t } from './texts';

const { GRID_16, SPACING_4, SPACING_24, SPACING_32 } = METRICS.SCALED;

/** A dot in the corner of every screen, and the shortcuts that it opens. */
export default function DeveloperMenuView() {
  const dispatch = useDispatch();
  const { isVisible, open, handleClose } = useModal();

  // The running store is left alone, and is stored again at its next change: hence the warning.
  function clearState() {
    // A failure here is swallowed, so that it raises no unhandled rejection. The snapshot request
    // goes out at once, without waiting for the cookies.
    clearCookiesAnyway().catch(() => {});
    dispatch(clearSnapshotRequest());
    logger.warn('(╯°□°）╯︵ ┻━┻ \nState cleared, Cmd+R to reload the application now');
  }

  // Built at each render, so that the titles are looked up again each time. A title is also its
  // row's React key, so no two rows may share one.
  const rows = [
    { Icon: IconSettingsOutline, title: t('openDeveloperPage'), run: () => dispatch(navigateToDevConfig()) },
    { Icon: IconCross, title: t('clearState'), run: clearState },
    { Icon: IconLogout, title: t('logout'), run: () => dispatch(CurrentUserSlice.actions.logoutRequest()) },
  ];

  return (
    <>
      <Pressable role="button" aria-label={t('title')} hitSlop={4} onPress={open} style={styles.button} />
      <BottomSheetModal isVisible={isVisible} onClose={handleClose} aria-label={t('title')}>
        <View style={styles.content}>
          <Text role="heading" fontWeight={600} style={styles.title}>
            {t('title')}
          </Text>
          {rows.map(({ Icon, title, run }) => (
            <ListItemWithRightAndLeftIcons
              key={title}
              icon={<Icon size={20} />}
              title={title}
              onPress={() => {
                // Nothing is awaited: the sheet closes while the cookies may still be clearing. If
                // the action throws, the sheet stays open.
                run();
                handleClose();
              }}
            />
          ))}
        </View>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: SPACING_4,
    bottom: SPACING_4,
    width: GRID_16,
    height: GRID_16,
    borderRadius: GRID_16,
    backgroundColor: COLORS.WARNING_DARKER,
  },
  content: { paddingTop: SPACING_24, paddingBottom: SPACING_32 },
  title: { marginBottom: SPACING_24, lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
});
