/*
 * Offers two rows, one that edits and one that deletes an ad on the web. The sheet is a route of
 * its own, so it is open for as long as it is mounted, and closing it means going back. It knows
 * the ad by the slug in its route alone and reads no record from the store.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n/translate';
import { navigateToDeleteClassifiedWebviewAction, navigateToEditClassifiedAction } from '@/links/destinations/webViews';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconEditOutline, IconTrash } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Separator } from '@/ui/layout/Separator';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { t } from '@/ui/sheet/texts';

/** Leads to the web pages that edit and delete an ad. */
export default function MyClassifiedsOptionsModal() {
  const dispatch = useDispatch();
  // Falls back to an empty string when the route has no slug, so that both link actions are given
  // a string.
  const slug = useNavigationParam('MY_CLASSIFIEDS_OPTIONS_MODAL', 'slug') ?? '';

  // `isVisible` is constantly true, so `onClose` has to leave the route; without that the sheet's
  // route would remain after a dismissal. Pressing a row dispatches its link action alone and does
  // not go back first.
  return (
    <BottomSheet
      aria-label={t('options')}
      isVisible
      enableDynamicSizing
      onClose={() => dispatch(NavigationActions.back())}
    >
      <ListItemWithRightAndLeftIcons
        icon={<IconEditOutline size={22} color={COLORS.BLACK} />}
        title={translate('myclassifiedsoptionsmodal:edit')}
        onPress={() => dispatch(navigateToEditClassifiedAction(slug))}
      />
      <Separator style={styles.line} />
      <ListItemWithRightAndLeftIcons
        icon={<IconTrash size={22} color={COLORS.ERROR} />}
        title={translate('myclassifiedsoptionsmodal:delete')}
        titleColor={COLORS.ERROR}
        onPress={() => dispatch(navigateToDeleteClassifiedWebviewAction(slug))}
      />
    </BottomSheet>
  );
}

/**
 * Without vertical margin the line touches both rows, so the space between them comes from the
 * rows themselves.
 */
const styles = StyleSheet.create({ line: { marginVertical: 0, marginHorizontal: METRICS.SPACING_24 } });
