import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { BackButton } from '@/ui/header/BackButton';

/** The kit's back button reports nothing by itself. */
export function TrackedBackButton({ label = 'BACK_ACTION', onBackAction }: { label?: string; onBackAction?(): void }) {
  const dispatch = useDispatch();
  function leave() {
    trackUserInteraction(label);
    if (onBackAction) onBackAction();
    else dispatch(goBackAction());
  }
  return <BackButton onBackAction={leave} />;
}
