import { Component, type ReactNode } from 'react';
import { errorReporting } from '@/platform/reporting/errorReporting';

interface Props {
  children: ReactNode;
  /** Drawn in place of what failed: nothing, unless said. */
  fallback?(retry: () => void): ReactNode;
  onFailure?(): void;
}

/** Keeps an exception while drawing to the part that threw it: outside a boundary it ends the application. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  // React Native only logs what a boundary has caught.
  componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
    this.props.onFailure?.();
  }

  render() {
    const { children, fallback } = this.props;
    if (!this.state.hasFailed) return children;
    return fallback?.(() => this.setState({ hasFailed: false })) ?? null;
  }
}
