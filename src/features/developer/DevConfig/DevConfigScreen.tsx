/*
 * Holds the page's unsaved form and hands each section its part of it. The store is read once at
 * opening, giving `defaults`; edits then go into `form`, and the cancel link and save button show
 * only while the two differ. Saving checks the credentials, leaves the page, then dispatches what
 * `savingActions` returns. Since the page does not subscribe to the store, a change there while it
 * is open does not disturb what is being typed.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeAccess';
import { NavigationActions } from '@/navigation/actions';
import { Alert } from '@/platform/dialogs/Alert';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { AnimatedListItem } from '@/ui/list/AnimatedListItem';
import { Screen } from '@/ui/screen/Screen';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { AnalyticsSection } from './AnalyticsSection';
import {
  hasChanges,
  needsCredentials,
  readForm,
  savingActions,
  type DevConfigForm,
  type FlagRow,
} from './DevConfigForm';
import { PlatformSection, UserSection } from './environmentSections';
import { FeatureFlagsSection } from './FeatureFlagsSection';
import { PseudoLocalSection } from './PseudoLocalSection';
import { t } from './texts';

/** Where staff choose the environment, force flags and turn on the pseudo-locale. Nothing applies before the save. */
export default function DevConfigScreen() {
  const store = useStore<RootState>();
  // The function form makes `readForm` run on the first render only; the result stays fixed as the
  // point that cancelling returns to.
  const [defaults] = useState(() => readForm(store.getState()));
  const [form, setForm] = useState(defaults);
  const isChanged = hasChanges(form, defaults);

  // Merges into the latest form, so two changes in a row do not overwrite each other, and parts
  // that were not edited keep their identity.
  const change = useCallback((fields: Partial<DevConfigForm>) => setForm((now) => ({ ...now, ...fields })), []);
  // Must stay the same function between renders, or the memoised flags section would be drawn
  // again at each keystroke elsewhere.
  const changeFlags = useCallback((localFeatureFlags: FlagRow[]) => change({ localFeatureFlags }), [change]);

  function handleOnSave() {
    const { username, password } = form.user;
    // One missing credential is enough to refuse. The page stays open with the form as it was.
    if (needsCredentials(form) && !(username && password)) return Alert.alert(t('alertNoCredentials.title'));
    // First: the sign-out opens the sign-in screen at once, and a later back would close that one.
    store.dispatch(NavigationActions.back());
    // The list is built once, before its first action is dispatched, so the platform switch cannot
    // affect which flags count as changed.
    for (const action of savingActions(form, store.getState())) store.dispatch(action);
  }

  const cancel = (
    <TrackedTouchableOpacity hitSlop={12} onPress={() => setForm(defaults)}>
      <Text style={styles.cancel}>{t('header.cancel')}</Text>
    </TrackedTouchableOpacity>
  );

  return (
    <Screen
      title={t('header.title')}
      right={isChanged && cancel}
      footer={isChanged && <FullWidthButton text={t('header.save')} onPress={handleOnSave} />}
    >
      <AnimatedListItem index={0}>
        <PlatformSection value={form.platform} onChange={(platform) => change({ platform })} />
      </AnimatedListItem>
      {needsCredentials(form) && (
        <AnimatedListItem index={1}>
          <UserSection value={form.user} onChange={(user) => change({ user })} />
        </AnimatedListItem>
      )}
      <AnimatedListItem index={2}>
        <FeatureFlagsSection value={form.localFeatureFlags} onChange={changeFlags} />
      </AnimatedListItem>
      <AnimatedListItem index={3}>
        <PseudoLocalSection
          value={form.isPseudoLocaleUsed}
          onChange={(isPseudoLocaleUsed) => change({ isPseudoLocaleUsed })}
        />
      </AnimatedListItem>
      <AnimatedListItem index={4}>
        <AnalyticsSection value={form.analyticsId} />
      </AnimatedListItem>
    </Screen>
  );
}

const styles = StyleSheet.create({ cancel: { color: COLORS.BRAND } });
