/*
 * Shows a visitor the ads of one professional under a header with a back button. The route gives
 * the profile and owner ids, `useProfileAdPages` holds the pages, and `AdPagesList` draws them.
 */
import { StyleSheet, View } from 'react-native';
import { useProfileAdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { useNavigation } from '@/navigation/useNavigation';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { AdPagesList } from '../AdPagesList';
import { t } from './texts';

/** All the ads of a professional, for a visitor. It goes on from the page that the profile has loaded. */
export default function ProProfileClassifiedsListWrapper() {
  // Without parameters the profile id is empty and the owner undefined.
  const { proProfileId = '', ownerId } = useNavigation<'PRO_PROFILE_CLASSIFIEDS_LIST'>().state.params ?? {};
  const pages = useProfileAdPages(proProfileId, ownerId);

  useEffectOnce(() => {
    // Any status but `IDLE` means that a load has begun or ended, so another request would repeat
    // the first page.
    if (pages.list.status === 'IDLE') pages.load('first');
    return true;
  }, []);

  return (
    <ScreenFrame>
      <Header hasShadow left={<BackButton />} />
      <View style={styles.list}>
        <AdPagesList pages={pages} emptyContent={{ subtitle: t('empty') }} />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ list: { ...PAGE_COLUMN, flex: 1 } });
