import { useProfileAdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { useNavigation } from '@/navigation/useNavigation';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { Screen } from '@/ui/screen/Screen';
import { AdPagesList } from '../AdPagesList';
import { t } from './texts';

/** All the ads of a professional, for a visitor. It goes on from the page that the profile has loaded. */
export default function ProProfileClassifiedsListWrapper() {
  const { proProfileId = '', ownerId } = useNavigation<'PRO_PROFILE_CLASSIFIEDS_LIST'>().state.params ?? {};
  const pages = useProfileAdPages(proProfileId, ownerId);

  useEffectOnce(() => {
    if (pages.list.status === 'IDLE') pages.load('first');
    return true;
  }, []);

  return (
    <Screen header="bar" scrolls={false}>
      <AdPagesList pages={pages} emptyContent={{ subtitle: t('empty') }} />
    </Screen>
  );
}
