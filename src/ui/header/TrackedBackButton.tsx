/*
 * Wraps the plain back button so that a press is reported under `label` before the screen is left.
 */
import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { BackButton } from './BackButton';

/** Reports its press, which the plain one doesn't. */
export function TrackedBackButton({ label = 'BACK_ACTION', onBackAction }: { label?: string; onBackAction?(): void }) {
  const dispatch = useDispatch();
  // Replaces the plain button's own action, so going back has to be dispatched here when no
  // `onBackAction` is given.
  function leave() {
    trackUserInteraction(label);
    if (onBackAction) onBackAction();
    else dispatch(goBackAction());
  }
  return <BackButton onBackAction={leave} />;
}
