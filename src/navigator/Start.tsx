import { type ComponentType, useEffect, useState } from 'react';
import { loadTexts } from '@/core/i18n/loadTexts';
import { logUnhandled } from '@/core/log';
import { loadFonts } from '@/core/theme';
import { launchScreen } from '@/platform/launch-screen';
import { loadUntilItComes } from './loadUntilItComes';

launchScreen.keep();
// The system's face stands in for a font file that doesn't come.
loadFonts().catch(logUnhandled('Fonts'));

/** The app's modules translate while they load, so the texts come first. */
const loading = loadUntilItComes(async () => {
  await loadTexts();
  return (await import('./App')).App;
});

export const Root = () => {
  const [App, setApp] = useState<ComponentType>();
  useEffect(() => {
    loading.then(
      (loaded) => setApp(() => loaded),
      // Thrown while drawing it ends the app, and the crash reporter tells of it.
      (error) =>
        setApp(() => {
          throw error;
        }),
    );
  }, []);
  return App ? <App /> : null;
};
