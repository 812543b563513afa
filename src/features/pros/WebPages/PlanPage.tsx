import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import type { WebPageEnd } from '@/webview/webPageEnds';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';
import { useProfileExits } from './useProfileExits';

export function PlanPage({ urlOf, ends = [] }: { urlOf(profileId: string): string; ends?: WebPageEnd[] }) {
  const proProfileId = useTypedSelector(CurrentUserSelectors.currentUserProProfileUuidList)?.[0] ?? '';
  const { goBack, goToProfile } = useProfileExits(proProfileId);
  return (
    <WebPageScreen
      url={urlOf(proProfileId)}
      title={t('plan')}
      left={<TrackedBackButton label={TOUCH.BACK} onBackAction={goBack} />}
      ends={[...ends, { on: 'next__ui__profiles__profileId', isRepeated: true, act: goToProfile }]}
    />
  );
}
