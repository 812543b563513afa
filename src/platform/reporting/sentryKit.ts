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

const navigationIntegration = Sentry.reactNavigationIntegration();

// The kit notes each request by its address, and a query may hold what a member typed, or codes that are worth a session.
const withoutQuery = <Value>(url: Value) => (typeof url === 'string' ? url.split('?')[0] : url);

const beforeBreadcrumb = (breadcrumb: Sentry.Breadcrumb) =>
  breadcrumb.data?.url
    ? { ...breadcrumb, data: { ...breadcrumb.data, url: withoutQuery(breadcrumb.data.url) } }
    : breadcrumb;

const beforeSendSpan: Sentry.ReactNativeOptions['beforeSendSpan'] = ({ data, ...span }) => ({
  ...span,
  data: { ...data, url: withoutQuery(data.url), 'http.url': withoutQuery(data['http.url']), 'http.query': undefined },
});

// An iPhone's half of the kit would note each request once more, past our filter. The kit's types don't know the option.
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

/** What we use of Sentry. Until `start`, no call has any effect. */
export const sentryKit = {
  start({ shouldCreateSpanForRequest, ...settings }: ReportingSettings) {
    const requestsIntegration = Sentry.reactNativeTracingIntegration({ shouldCreateSpanForRequest });
    Sentry.init({
      ...settings,
      ...NATIVE_OPTIONS,
      integrations: [requestsIntegration, navigationIntegration],
      beforeBreadcrumb,
      beforeSendSpan,
    });
  },
  wrap: (Root: ComponentType): ComponentType => Sentry.wrap(Root),
  registerNavigationContainer: (containerRef: object) =>
    navigationIntegration.registerNavigationContainer(containerRef),
  captureMessage: (message: string): void => void Sentry.captureMessage(message),
  captureWarning: (message: string): void => void Sentry.captureMessage(message, 'warning'),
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
