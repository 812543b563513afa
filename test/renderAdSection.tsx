import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Action } from '@reduxjs/toolkit';
import {
  ClassifiedContext,
  type ClassifiedContextValue,
} from '@/domain/classified-sections/components/ClassifiedContext';
import {
  ClassifiedDetailContext,
  type ClassifiedDetailContextValue,
} from '@/domain/classified-sections/components/ClassifiedDetailContext';
import type { User } from '@/core/member/User';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { SheetHost } from '@/ui/sheet/SheetHost';
import { startStore, type StoreOptions } from './startStore';

export interface SectionOptions extends ClassifiedDetailContextValue, Pick<StoreOptions, 'clients'> {
  given?: Action[];
  /** Who looks: a full member, with these changes. */
  member?: Partial<User>;
  flags?: { [Name in keyof typeof NewFeaturesEnum]?: boolean };
}

/** A section of an ad under its two contexts, with the real store. `given` is dispatched first; `atMount` is what it asked for. */
export function renderAdSection(
  section: ReactNode,
  ad: ClassifiedContextValue,
  { given = [], member, flags = {}, clients, ...detail }: SectionOptions = {},
) {
  const { store, actions } = startStore({ clients });
  if (member) store.dispatch(CurrentUserSlice.actions.updateProfile({ uuid: 'me', role: 'MEMBER', ...member }));
  for (const [name, value] of Object.entries(flags)) {
    const featureId = NewFeaturesEnum[name as keyof typeof flags];
    store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }));
  }
  given.forEach((action) => store.dispatch(action));
  actions.length = 0;
  render(
    <Provider store={store}>
      <SafeAreaProvider>
        <SheetHost>
          <ClassifiedContext value={ad}>
            <ClassifiedDetailContext value={detail}>{section}</ClassifiedDetailContext>
          </ClassifiedContext>
        </SheetHost>
      </SafeAreaProvider>
    </Provider>,
  );
  return { store, actions, atMount: actions.splice(0) };
}

type ReactTestInstance = typeof screen.UNSAFE_root;

/** All that a screen reader would find, from top to bottom. */
export const textsOnScreen = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

/** The same as it is read: one line for each outermost text, with plain spaces. */
export function linesOnScreen() {
  const read = (node: ReactTestInstance | string): string =>
    typeof node === 'string' ? node : node.children.map(read).join('');
  const lines = (node: ReactTestInstance | string): string[] => {
    if (typeof node === 'string' || node.props['aria-hidden']) return [];
    return String(node.type) === 'Text' ? [read(node).replace(/[\u00a0\u202f]/g, ' ')] : node.children.flatMap(lines);
  };
  return lines(screen.UNSAFE_root);
}

/** A client's operation whose answer never comes: the test dispatches the outcome that it wants. */
export const unanswered = () => new Promise<never>(() => {});
