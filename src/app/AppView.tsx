import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { initApp, onNewDeeplinkUrl, terminateApp } from '@/core/session/bootstrapActions';
import { SessionStateSelectors } from '@/core/session/SessionStateSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useUrlHandler } from '@/links/useUrlHandler';
import { AppLayers } from './AppLayers';
import { features } from './features';
import { useTurn } from './useTurn';

/** The root view: it opens and closes the application's life, and hands incoming addresses to the store. */
export const AppView = () => useTurn() && <Life />;

function Life() {
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(initApp());
    return () => void dispatch(terminateApp());
  }, [dispatch]);
  useUrlHandler((link) => dispatch(onNewDeeplinkUrl(link)));

  // Toasts, the tutorial and the like have nothing to show before, and would delay what the member waits for.
  const hasOverlays = useTypedSelector(SessionStateSelectors.hasFirstScreen);
  return <AppLayers features={features} hasOverlays={hasOverlays} />;
}
