import type { ReactNode } from 'react';
import { Column } from '../layout/Column';
import { Banner } from './Banner';
import { RetryButton } from './RetryButton';

interface Props {
  children: ReactNode;
  onRetryPress?(): unknown;
}

export function ErrorMessageWithRetryButton({ children, onRetryPress }: Props) {
  return (
    <Column align="center">
      <Banner role="alert" type="danger">
        {children}
      </Banner>
      {onRetryPress && <RetryButton onPress={onRetryPress} />}
    </Column>
  );
}
