import { createContext, use } from 'react';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { AdCreationStep } from '../schemas/AdCreationStep';

interface Flow {
  isClassifiedCreation: boolean;
  /** The ad that it writes or edits. */
  uuid?: string;
  /** The header shows this step from now on. */
  setCurrentStep(step: AdCreationStep): void;
  loadAd(): void;
}

/** What a flow shares with its steps. */
export const FlowContext = createContext<Flow>({ isClassifiedCreation: true, setCurrentStep() {}, loadAd() {} });

/**
 * Whether the flow's own ad is held. The cards of a flow that lies under another one would write into that one's ad.
 */
export function useHasAd() {
  const { uuid } = use(FlowContext);
  return useTypedSelector((state) => {
    const storedUuid = ClassifiedCreationSelectors.item(state).uuid;
    return !!storedUuid && (!uuid || storedUuid === uuid);
  });
}
