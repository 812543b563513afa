import { createContext, useMemo, type ReactNode } from 'react';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';
import type { FormNotifications } from './useQvlForm';

/** Where bound fields tell their screen that they have a value, or need one. */
export const CustomQVLContext = carryIntoSheets(createContext<FormNotifications | undefined>(undefined));

/** Around the fields of `withFormField`: `<QvlForm {...useQvlForm()}><FormProvider {...form}>`. */
export function QvlForm(props: FormNotifications & { children: ReactNode }) {
  const { state, notifyValueChanged, notifyValueRequired, children } = props;
  const notifications = useMemo(
    () => ({ state, notifyValueChanged, notifyValueRequired }),
    [state, notifyValueChanged, notifyValueRequired],
  );
  return <CustomQVLContext value={notifications}>{children}</CustomQVLContext>;
}
