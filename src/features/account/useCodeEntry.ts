import { useState } from 'react';

const CODE_LENGTH = 6;

interface Options {
  /** Why the last code was refused. */
  errorText?: string;
  onComplete(code: string): void;
  onClearError(): void;
}

/** The props of a `CodeInput` without a button: the last digit sends the code, and a refused one goes at the next touch. */
export function useCodeEntry({ errorText, onComplete, onClearError }: Options) {
  const [code, setCode] = useState('');

  function onChange(typed: string) {
    setCode(typed);
    if (typed !== code && typed.length === CODE_LENGTH) onComplete(typed);
  }

  function onFocus() {
    if (!errorText || code.length < CODE_LENGTH) return;
    onClearError();
    setCode('');
  }

  return { length: CODE_LENGTH, value: code, hasError: !!errorText, errorText, autoFocus: true, onChange, onFocus };
}
