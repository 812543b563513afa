/*
 * Declares the domain's feature, with the slice of awaited favorites.
 */
import { feature } from '@/core/feature';
import { AwaitedFavoritesSlice } from './store/AwaitedFavoritesSlice';

export const classifiedCards = feature({ slices: [AwaitedFavoritesSlice] });
