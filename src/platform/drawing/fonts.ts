import { loadAsync } from 'expo-font';

/** Makes font files available under the names given, and resolves once at least the `needed` ones can be drawn. */
export async function registerFonts<Face extends string>(files: Record<Face, number>, _needed: NoInfer<Face>[]) {
  // A phone doesn't redraw a text when its font arrives, so every face is waited for.
  await loadAsync(files);
}
