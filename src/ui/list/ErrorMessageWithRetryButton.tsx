import type { ReactNode } from 'react';
import { useIsInFront } from '../focus/useIsInFront';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { Column } from '../layout/Column';
import { Banner } from './Banner';
import { RetryButton } from './RetryButton';

interface Props {
  children: ReactNode;
  onRetryPress?(): unknown;
}

export function ErrorMessageWithRetryButton({ children, onRetryPress }: Props) {
  const isInFront = useIsInFront();
  useAnnouncement(isInFront && typeof children === 'string' && children);

  return (
    <Column align="center">
      <Banner role="alert" type="danger">
        {children}
      </Banner>
      {onRetryPress && <RetryButton onPress={onRetryPress} />}
    </Column>
  );
}
