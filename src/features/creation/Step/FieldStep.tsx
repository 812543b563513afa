import { use, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import {
  navigateToClassifiedCreationStep,
  navigateToClassifiedOverviewScreen,
} from '@/navigation/destinations/classifiedCreation';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { FlowContext, useHasAd } from '../Flow/FlowContext';
import { stepAfter, type AdCreationStep, type AdValues } from '../schemas/AdCreationStep';
import { t } from '../texts';
import { AdForm } from './AdForm';
import { AdLoading } from './AdLoading';
import { trackStep } from './trackStep';
import { isUploadingSelector, useAdForm } from './useAdForm';

/** A step with fields. "Next" saves nothing: it checks them, and moves on. */
export function FieldStep({ step }: { step: AdCreationStep }) {
  const dispatch = useDispatch();
  const { isClassifiedCreation } = use(FlowContext);
  const earlierValues = useNavigationParam('FORM_BUILDER_AD_CREATION_STEP', 'data');
  const hasAd = useHasAd();
  const hasMovedOn = useRef(false);
  const [visit, setVisit] = useState(0);

  useEffect(() => trackStep(step.stepName, 'viewed'), [step.stepName]);

  useDidFocus(() => {
    const ad = ClassifiedCreationSelectors.item(storeAccess.getState());
    const defaults = step.setDefaultValuesForStep?.(ClassifiedCreationSlice.actions.setFields, ad);
    if (defaults) dispatch(defaults);
    // A form doesn't follow the store, and the overview may have changed its fields meanwhile.
    if (hasMovedOn.current) setVisit(visit + 1);
    hasMovedOn.current = false;
  });

  function moveOn(values: AdValues) {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    trackStep(step.stepName, 'filled');
    const data = { ...earlierValues, ...values };
    const next = stepAfter(step, data);
    dispatch(
      next
        ? navigateToClassifiedCreationStep({ step: next, data })
        : navigateToClassifiedOverviewScreen(data, { isClassifiedCreation }),
    );
  }

  return hasAd ? <StepForm key={visit} step={step} onSubmit={moveOn} /> : <AdLoading />;
}

function StepForm({ step, onSubmit }: { step: AdCreationStep; onSubmit(values: AdValues): void }) {
  const adForm = useAdForm(step.fields);
  const isUploading = useTypedSelector(isUploadingSelector);
  const { hasValue, hasRequiredValue } = adForm.notifications.state;
  useDidFocus(() => adForm.scrollView.current?.scrollTo({ y: 0, animated: false }));

  return (
    <ScreenFrame
      statusBar={null}
      footer={
        <FullWidthButton
          text={t(hasValue || hasRequiredValue ? 'next' : 'skip')}
          label={TOUCH.AD_CREATION_STEP_NEXT}
          isDisabled={!adForm.isValid || isUploading}
          onPress={() => adForm.form.handleSubmit(onSubmit)()}
        />
      }
    >
      <AdForm {...adForm} onValueChanged={adForm.scrollToCard} />
    </ScreenFrame>
  );
}
