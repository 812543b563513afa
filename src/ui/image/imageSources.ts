/*
 * Tells packaged pictures, which are numbers, from records with a `uri`, so that callers can
 * choose how to load them.
 */
import type { ImageProps } from 'expo-image';

export type RemoteImage = { uri?: string | null };
export type PictureSource = ImageProps['source'] | RemoteImage;

/** A picture packaged with the application. */
export const isValidLocaleImage = (source: unknown): source is number => typeof source === 'number';

/**
 * The `uri` may still be null or undefined, so check it before use.
 */
export const isValidRemoteImage = (source: unknown): source is RemoteImage =>
  typeof source === 'object' && source !== null && 'uri' in source;
