import { use } from 'react';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { FlowContext } from '../Flow/FlowContext';

/** Stands in a step's place until the flow's ad has come. */
export function AdLoading() {
  const { loadAd } = use(FlowContext);
  const status = useTypedSelector(ClassifiedCreationSelectors.statusType);
  return (
    <ScreenFrame statusBar={null}>
      {/* Idle, the page is on its way out. */}
      {status !== StatusType.IDLE && (
        <Loaded value={undefined} status={status} missing={<LoadFailure onRetry={loadAd} />}>
          {() => null}
        </Loaded>
      )}
    </ScreenFrame>
  );
}
