import type { Action } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { CardProps } from '../cards/Card';
import type { Toggle } from '../cards/cardInput';

/** Its `displayName` is its key in a list. */
export type AdField = ComponentType<{ ref?: CardProps['ref']; onValueChanged?(): void }>;

/** A stored ad, or what the steps have gathered so far, in the form in which the cards report it. */
export interface AdValues {
  uuid?: string;
  isSecureBookingActivated?: boolean | Toggle | null;
}

export type FieldStepName = 'adDetails' | 'adComplementaryMore' | 'adComplementaryVisibility' | 'adContactDetails';

export interface AdCreationStep {
  title: string;
  stepName?: FieldStepName | 'adOverview' | 'adPreview';
  fields?: AdField[];
  next?: AdCreationStep | ((values: AdValues) => AdCreationStep);
  /** Gives what is to be dispatched each time the step comes into focus. */
  setDefaultValuesForStep?(setFields: (change: NewClassified) => Action, ad: NewClassified): Action | undefined;
  isOverviewStep?: boolean;
  isPreviewStep?: boolean;
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    AdCreationStep: AdCreationStep;
    AdValues: AdValues;
  }
}

export const isFieldStep = (step?: AdCreationStep | null) => !step?.isPreviewStep && !step?.isOverviewStep;

export const stepAfter = ({ next }: AdCreationStep, values: AdValues) =>
  typeof next === 'function' ? next(values) : next;

/** This step and all that follow it. */
export const stepsFrom = (step?: AdCreationStep | null, values: AdValues = {}): AdCreationStep[] =>
  step ? [step, ...stepsFrom(stepAfter(step, values), values)] : [];
