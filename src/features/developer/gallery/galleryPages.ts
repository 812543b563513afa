import type { LoadView } from '@/ui/useLoadedView';

// The bundler finds the pages. It is told to see none in a public build: metro.config.js.
const files = require.context('../../..', true, /\.gallery\.tsx$/, 'lazy');

/** `ui/button/buttons.gallery.tsx` is the page "buttons". */
export const galleryPages: Partial<Record<string, LoadView>> = Object.fromEntries(
  files.keys().map((file) => [/(\w+)\.gallery/.exec(file)?.[1], () => files(file)]),
);
