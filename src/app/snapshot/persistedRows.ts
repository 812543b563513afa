import { joinRows } from '@/core/feature';
import { features } from '../features';

/** Every persisted value of every feature, by its key in the snapshot. */
export const persistedRows = joinRows(features, ({ persisted }) => persisted);
