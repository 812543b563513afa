import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { storeAccess, type RootState } from '@/core/storeAccess';

/**
 * `handleSubmit` for a form whose button is disabled while it sends. Rules are checked asynchronously: two quick presses
 * both pass them before the button is drawn again.
 */
export const submitOnce = <Values extends FieldValues>(
  form: UseFormReturn<Values>,
  selectIsSending: (state: RootState) => boolean,
  send: (values: Values) => void,
) =>
  form.handleSubmit((values) => {
    if (!selectIsSending(storeAccess.getState())) send(values);
  });
