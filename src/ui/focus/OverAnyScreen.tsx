import { NavigationContext } from '@react-navigation/native';
import { use, type ReactNode } from 'react';

/** A sheet waits out of sight while another screen covers its own. In here, while `isOn`, it shows over that screen. */
export function OverAnyScreen({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const ownScreen = use(NavigationContext);
  return <NavigationContext value={isOn ? undefined : ownScreen}>{children}</NavigationContext>;
}
