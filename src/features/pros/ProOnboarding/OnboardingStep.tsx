/*
 * Lays out one step of the onboarding form: a titled section with the step's fields, above a
 * footer button. The fields get the form and the server's refusals through `FieldContext`, so a
 * step passes them no props for either.
 */
import type { ReactNode } from 'react';
import type { Problem } from '@/core/ApiResponse';
import { findProViolationByPropertyPath } from '@/services/answers/violations';
import type { ButtonProps } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { FieldContext, type ProForm } from '../form/ProForm';
import { ProFormSection } from '../form/ProFormSection';
import { t } from './texts';

interface Props {
  title: string;
  form: ProForm['form'];
  /** Why the last creation was refused. */
  problem?: Problem;
  /**
   * Spread after the default label, so a `text` given here would replace it.
   */
  next: ButtonProps;
  children: ReactNode;
}

export function OnboardingStep({ title, form, problem, next, children }: Props) {
  // Looks up the server's message by field name; it is undefined while there is no problem or none
  // that concerns that field.
  const serverErrorOf = (name: string) => findProViolationByPropertyPath(problem?.violations, name)?.message;
  return (
    <ScreenFrame footer={<FullWidthButton text={t('next')} {...next} />}>
      <ScreenScrollView>
        <FieldContext value={{ form, serverErrorOf }}>
          <ProFormSection title={title}>{children}</ProFormSection>
        </FieldContext>
      </ScreenScrollView>
    </ScreenFrame>
  );
}
