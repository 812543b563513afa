import { use, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { StatusType } from '@/core/StatusType';
import { COLORS } from '@/theme/tokens';
import { Screen } from './Screen';
import { IsFramedContext } from './ScreenFrame';
import { t } from './texts';

interface Props<Value> {
  value: Value | null | undefined;
  status: StatusType | undefined;
  /** Shown when the request has ended without a value. */
  missing: ReactElement;
  children(value: Value): ReactNode;
}

/**
 * A record's content, a spinner until it comes, or `missing`. A record that is held stays shown, whatever a refresh does.
 * In the place of a whole screen it draws a bar around the last two, so that there is always a way back.
 */
export function Loaded<Value>({ value, status, missing, children }: Props<Value>): ReactNode {
  const isFramed = use(IsFramedContext);
  if (value != null) return children(value);

  const hasEnded = status === StatusType.REJECTED || status === StatusType.RESOLVED;
  const substitute = hasEnded ? (
    missing
  ) : (
    <ActivityIndicator size="large" color={COLORS.BRAND} accessibilityLabel={t('loading')} style={styles.spinner} />
  );
  if (isFramed) return substitute;
  return (
    <Screen header="bar" scrolls={false}>
      {substitute}
    </Screen>
  );
}

const styles = StyleSheet.create({ spinner: { flexGrow: 1 } });
