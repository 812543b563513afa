import { useState } from 'react';
import { Pressable } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { openUrl } from '@/links/outside/browserActions';
import { buildSettings } from '@/platform/settings/buildSettings';
import { InfoCard } from '@/ui/card/InfoCard';
import { Footer } from '@/ui/overlay/Footer';
import { InternalVersionUpdateSelectors } from './InternalVersionUpdateSlice';
import { t } from './texts';

/** Tells a tester of a newer build, once a run. It outlives a logout, which empties the slice. */
export default function InternalVersionUpdaterView() {
  const dispatch = useDispatch();
  const index = useTypedSelector(InternalVersionUpdateSelectors.item);
  const [phase, setPhase] = useState<'waiting' | 'shown' | 'closed'>('waiting');
  const ownCommit = buildSettings.LATEST_COMMIT_HASH;
  if (phase === 'waiting' && index && ownCommit && ownCommit !== index.result.commitHash) setPhase('shown');

  if (phase !== 'shown') return null;
  return (
    <Footer isAbsolute isOpen>
      <Pressable role="link" onPress={() => dispatch(openUrl(WEBVIEWS.INTERNAL_VERSION_UPDATE_URL))}>
        <InfoCard text={t('newUpdateAvailable')} onClose={() => setPhase('closed')} />
      </Pressable>
    </Footer>
  );
}
