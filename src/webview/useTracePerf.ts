import { useState } from 'react';
import { errorReporting } from '@/platform/reporting/errorReporting';

/** One performance trace for a component's life. */
export function useTracePerf(name: string) {
  const [trace] = useState(() => {
    let stop: (() => void) | undefined;
    return {
      startTrace: () => void (stop = errorReporting.startTrace(name)),
      isActive: () => !!stop,
      stopTraceIfActive() {
        stop?.();
        stop = undefined;
      },
    };
  });
  return trace;
}
