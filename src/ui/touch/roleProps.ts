import { Platform, type Role, type ViewProps } from 'react-native';

const OLDER_ROLES = ['button', 'link', 'checkbox', 'radio', 'switch', 'tab', 'menuitem', 'combobox', 'none'] as const;

/** A touchable is a button unless told otherwise. The phone's `TouchableOpacity` drops `role`, and needs the older prop. */
export const roleProps = (role: Role = 'button') => ({
  role,
  accessibilityRole: OLDER_ROLES.find((older) => older === role),
});

/** For the row around tabs. An iPhone tells which of how many each is, but only under this name, and of a native view. */
export const tabListProps: ViewProps =
  Platform.OS === 'ios' ? { accessibilityRole: 'tabbar', collapsable: false } : { role: 'tablist' };
