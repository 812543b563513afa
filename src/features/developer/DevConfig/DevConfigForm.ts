/*
 * Turns store state into one editable form object, and an edited form back into the Redux actions
 * that store it. `readForm` gives the starting copy, `hasChanges` compares a later copy with it,
 * and `savingActions` compares the form with the store again to decide what to dispatch. Both
 * comparisons share `changedFlags`, so an override that is back at its first value counts as no
 * change in either.
 */
import type { Action } from '@reduxjs/toolkit';
import { config, type EnvName } from '@/core/environment/config';
import { DevConfigSelectors, DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { isUsedIn, type FeatureFlagEntry } from '@/flags/FeatureFlagEntry';
import { featureFlagSelectors, FeatureFlagSlice } from '@/flags/FeatureFlagSlice';

const { setPlatform, setPseudoLocaleUsage } = DevConfigSlice.actions;
const { setLocalFeatureFlag } = FeatureFlagSlice.actions;

/** Its `isUsed` is the override: without one, the remote value applies. */
export interface FlagRow extends FeatureFlagEntry {
  /**
   * The server's own value, kept beside the override; the page sorts and labels rows by it and
   * does not edit it.
   */
  isRemoteFlagUsed: boolean;
}

export interface DevConfigForm {
  platform: { env: EnvName; url: string };
  user: { username: string; password: string };
  localFeatureFlags: FlagRow[];
  isPseudoLocaleUsed: boolean;
  /**
   * For display only: neither `hasChanges` nor `savingActions` looks at it. It is empty when the
   * store has no id.
   */
  analyticsId: string;
}

/** What each section of the screen is given: its part of the form. */
export interface SectionProps<Field extends keyof DevConfigForm> {
  value: DevConfigForm[Field];
  /**
   * Takes the section's whole part, not a patch, so a section that edits one key must spread the
   * others.
   */
  onChange(value: DevConfigForm[Field]): void;
}

export function readForm(state: RootState): DevConfigForm {
  // An empty environment name or URL falls back to the default just as a missing one does, because
  // of `||` below; the credentials get their default only when undefined.
  const { envName, platformUrl, user = '', password = '' } = DevConfigSelectors.devConfig(state);
  const remoteFeatures = featureFlagSelectors.remoteFeaturesList(state);
  return {
    platform: { env: envName || config.defaultEnvName, url: platformUrl || config.defaultEnv.qvl.url },
    user: { username: user, password },
    localFeatureFlags: featureFlagSelectors
      .localFeaturesList(state)
      .map((entry) => ({ ...entry, isRemoteFlagUsed: isUsedIn(remoteFeatures, entry.id) })),
    isPseudoLocaleUsed: DevConfigSelectors.isPseudoLocaleUsed(state),
    analyticsId: CurrentUserSelectors.analyticsId(state) ?? '',
  };
}

/**
 * Depends on the environment's name alone: a URL typed by hand does not change the answer.
 */
export const needsCredentials = ({ platform }: DevConfigForm) => platform.env !== 'prod';

/**
 * Undefined is a value here too: going from false to undefined is a change, and its action carries
 * undefined.
 */
function changedFlags(form: DevConfigForm, before: DevConfigForm) {
  // Looked up by id, so the order of the two lists does not matter.
  const overrides = new Map(before.localFeatureFlags.map(({ id, isUsed }) => [id, isUsed]));
  return form.localFeatureFlags.filter(({ id, isUsed }) => isUsed !== overrides.get(id));
}

export const hasChanges = (form: DevConfigForm, before: DevConfigForm) =>
  form.platform.env !== before.platform.env ||
  form.platform.url !== before.platform.url ||
  form.user.username !== before.user.username ||
  form.user.password !== before.user.password ||
  form.isPseudoLocaleUsed !== before.isPseudoLocaleUsed ||
  changedFlags(form, before).length > 0;

/** What makes the store hold the form. The environment is always switched, which signs the member out. */
export function savingActions(form: DevConfigForm, state: RootState): Action[] {
  const { platform, isPseudoLocaleUsed } = form;
  // Read at the time of saving, so flags are compared with what the store holds now, not with what
  // the page opened with.
  const stored = readForm(state);
  // The hidden fields still hold another environment's credentials, which would go out with every request.
  const { username, password } = needsCredentials(form) ? form.user : { username: '', password: '' };
  return [
    setPlatform({ envName: platform.env, platformUrl: platform.url, user: username, password, logout: true }),
    ...changedFlags(form, stored).map(({ id, isUsed }) => setLocalFeatureFlag({ featureId: id, value: isUsed })),
    ...(isPseudoLocaleUsed === stored.isPseudoLocaleUsed ? [] : [setPseudoLocaleUsage({ isUsed: isPseudoLocaleUsed })]),
  ];
}
