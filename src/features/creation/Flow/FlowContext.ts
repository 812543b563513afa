import { createContext } from 'react';
import type { AdCreationStep } from '../schemas/AdCreationStep';

interface Flow {
  isClassifiedCreation: boolean;
  /** The header shows this step from now on. */
  setCurrentStep(step: AdCreationStep): void;
  loadAd(): void;
}

/** What a flow shares with its steps. */
export const FlowContext = createContext<Flow>({ isClassifiedCreation: true, setCurrentStep() {}, loadAd() {} });
