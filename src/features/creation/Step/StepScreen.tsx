import { use } from 'react';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { FlowContext } from '../Flow/FlowContext';
import { ClassifiedOverviewScreen } from './ClassifiedOverviewScreen';
import { ClassifiedPreview } from './ClassifiedPreview';
import { FieldStep } from './FieldStep';

/** One page under the header of a flow. */
export default function StepScreen() {
  const step = useNavigationParam('FORM_BUILDER_AD_CREATION_STEP', 'step');
  const { setCurrentStep } = use(FlowContext);
  useDidFocus(() => step && setCurrentStep(step));

  if (step?.isPreviewStep) return <ClassifiedPreview />;
  if (step?.isOverviewStep) return <ClassifiedOverviewScreen />;
  return step && <FieldStep step={step} />;
}
