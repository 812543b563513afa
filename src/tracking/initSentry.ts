import { getReadableBuildEnvironment, isDebugBuild, isInternalFlavor, isReleaseBuild } from '@/core/flavour';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { buildSettings } from '@/platform/settings/buildSettings';
import { errorReporting } from '@/platform/reporting/errorReporting';

/** The share of traces that are kept. Asked for each trace, so a refresh of the flags takes effect at once. */
export function tracesSampler() {
  if (!isReleaseBuild()) return 0;
  if (isInternalFlavor()) return 1;
  return FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.APP_SENTRY_TRACE_ENABLED) ? 0.001 : 0;
}

export function initSentry() {
  const { SENTRY_DSN: dsn, PROD_QVL_URL: platformUrl } = buildSettings;
  if (!dsn || isDebugBuild()) return;
  errorReporting.start({
    dsn,
    environment: getReadableBuildEnvironment(),
    // Only the production platform is traced: no other host gets a span or the trace headers.
    tracePropagationTargets: platformUrl ? [new RegExp(`^${platformUrl}`)] : [],
    shouldCreateSpanForRequest: (url) => !!platformUrl && url.startsWith(platformUrl),
    tracesSampler,
  });
}
