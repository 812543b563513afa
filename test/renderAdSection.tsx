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
import { startStore } from './startStore';

/** A section of an ad under its two contexts, with the real store. `given` is dispatched first. */
export function renderAdSection(
  section: ReactNode,
  ad: ClassifiedContextValue,
  { given = [], ...detail }: ClassifiedDetailContextValue & { given?: Action[] } = {},
) {
  const { store, actions } = startStore();
  given.forEach((action) => store.dispatch(action));
  render(
    <Provider store={store}>
      <SafeAreaProvider>
        <ClassifiedContext value={ad}>
          <ClassifiedDetailContext value={detail}>{section}</ClassifiedDetailContext>
        </ClassifiedContext>
      </SafeAreaProvider>
    </Provider>,
  );
  actions.length = 0;
  return { store, actions };
}

/** All that a screen reader would find, from top to bottom. */
export const textsOnScreen = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));
