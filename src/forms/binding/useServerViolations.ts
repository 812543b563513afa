import { useEffect, useRef } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';
import type { Violation } from '@/core/ApiResponse';
import { fieldErrors } from '@/core/fieldErrors';
import { useEffectEvent } from '@/core/useEffectEvent';
import { EXTERNAL_ERROR } from './EXTERNAL_ERROR';

/**
 * Puts the messages of a refused request under their fields, until those are validated again. `violations` is the
 * store's own list; `names` has the fields that the server calls otherwise. The list found on opening is an earlier
 * request's: it counts only with `atStart`.
 */
export function useServerViolations<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  violations: Violation[] | undefined,
  names: Record<string, NoInfer<Path<Values>>> = {},
  { atStart = false } = {},
) {
  const lastViolations = useRef(atStart ? undefined : violations);
  const showViolations = useEffectEvent(() => {
    const messages = fieldErrors({ violations }, undefined, (path) => names[path] ?? path);
    for (const [name, message] of Object.entries(messages)) {
      // The error of a field that the form doesn't have could never be mended.
      if (!Object.hasOwn(form.getValues(), name)) continue;
      form.setError(name as Path<Values>, { type: EXTERNAL_ERROR, message });
    }
  });

  useEffect(() => {
    if (lastViolations.current === violations) return;
    lastViolations.current = violations;
    showViolations();
  }, [violations]);
}
