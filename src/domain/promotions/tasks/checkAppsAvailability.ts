import { call, put, select } from 'typed-redux-saga';
import { AppInstalledChecker, type SharingApp } from '@/platform/sharing/AppInstalledChecker';
import {
  AppsAvailabilitySelectors,
  AppsAvailabilitySlice,
  type AppsAvailabilityItems,
} from '../store/AppsAvailabilitySlice';

const { setAppsAvailability, setFailure } = AppsAvailabilitySlice.actions;

const checkApp = async (app: SharingApp) => [app, { isAvailable: await AppInstalledChecker.isAppInstalled(app) }];

export function* checkAppsAvailability() {
  const apps = Object.keys(yield* select(AppsAvailabilitySelectors.items)) as SharingApp[];
  try {
    const items: AppsAvailabilityItems = Object.fromEntries(yield* call(() => Promise.all(apps.map(checkApp))));
    yield* put(setAppsAvailability(items));
  } catch {
    yield* put(setFailure());
  }
}
