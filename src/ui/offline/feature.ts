import { feature } from '@/core/feature';

// Not `import()`, for which a browser needs the very network that is missing.
export const offline = feature({
  screens: { NO_CONNECTION_SCREEN: () => require('./NoConnectionScreen') },
  overlays: { offlineBanner: () => require('./BottomSheetNetwork') },
});
