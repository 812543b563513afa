import type { Action } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AuthenticationSettingsSelectors } from '@/domain/account/store/AuthenticationSettingsSlice';
import { Keyboard } from '@/platform/input/Keyboard';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';

/**
 * For a form that sends one change of the settings. All changes share one status: `onSaved` hears of this form's
 * alone, and not while another screen is in front.
 */
export function useSettingsChange(onSaved: () => void) {
  const dispatch = useDispatch();
  const status = useTypedSelector(AuthenticationSettingsSelectors.setSettingsStatusType);
  const isInFront = useIsInFront();
  // It stays on after a success, until the screen has gone.
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const tellSaved = useEffectEvent(onSaved);

  useOutcome(status, {
    resolved: () => setIsSaved(isSubmitted),
    rejected: () => setIsSubmitted(false),
  });
  useEffect(() => {
    if (isSaved && isInFront) tellSaved();
  }, [isSaved, isInFront]);

  return {
    isSubmitted,
    /** With this change or another. */
    isBusy: isSubmitted || status === 'PENDING',
    send(request: Action) {
      Keyboard.dismiss();
      setIsSubmitted(true);
      dispatch(request);
    },
  };
}
