import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { initApp, onNewDeeplinkUrl, terminateApp } from '@/core/session/bootstrapActions';
import { useUrlHandler } from '@/links/useUrlHandler';
import { AppLayers } from './AppLayers';
import { features } from './features';

/** The root view: it opens and closes the application's life, and hands incoming addresses to the store. */
export function AppView() {
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(initApp());
    return () => void dispatch(terminateApp());
  }, [dispatch]);
  useUrlHandler((link) => dispatch(onNewDeeplinkUrl(link)));

  return <AppLayers features={features} />;
}
