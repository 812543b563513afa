import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

export interface ReportingSettings {
  dsn: string;
  environment: string;
  tracePropagationTargets: RegExp[];
  shouldCreateSpanForRequest(url: string): boolean;
  tracesSampler(): number;
}

export interface Breadcrumb {
  category: string;
  message: string;
  data?: Record<string, unknown>;
}

const navigation = Sentry.reactNavigationIntegration();

/** The kit notes each request by its address, and a query may hold codes that are worth a session. */
function withoutQuery(breadcrumb: Sentry.Breadcrumb) {
  const { data } = breadcrumb;
  return typeof data?.url === 'string' ? { ...breadcrumb, data: { ...data, url: data.url.split('?')[0] } } : breadcrumb;
}

/** What we use of Sentry. Until `start`, no call has any effect. */
export const sentryKit = {
  start({ shouldCreateSpanForRequest, ...settings }: ReportingSettings) {
    const requests = Sentry.reactNativeTracingIntegration({ shouldCreateSpanForRequest });
    Sentry.init({ ...settings, integrations: [requests, navigation], beforeBreadcrumb: withoutQuery });
  },
  wrap: (Root: ComponentType): ComponentType => Sentry.wrap(Root),
  registerNavigationContainer: (containerRef: object) => navigation.registerNavigationContainer(containerRef),
  captureMessage: (message: string): void => void Sentry.captureMessage(message),
  captureException: (error: unknown): void => void Sentry.captureException(error),
  addBreadcrumb: (breadcrumb: Breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  /** Gives the function that ends it. */
  startTrace(name: string) {
    const span = Sentry.startInactiveSpan({ name });
    return (): void => span.end();
  },
  setTag: (name: string, value: string) => Sentry.setTag(name, value),
  setUser: (user: { id: string } | null) => Sentry.setUser(user),
};
