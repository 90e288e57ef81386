import { type ComponentType, useEffect, useState } from 'react';
import { loadTexts } from '@/core/i18n';
import { askToTryAgain } from '@/core/notify';
import { loadFonts } from '@/core/theme';
import { launchScreen } from '@/platform/launch-screen';

launchScreen.keep();
// The system's face stands in for a font file that doesn't come.
loadFonts().catch(() => undefined);

/** The app's modules translate while they load, so the texts come first. */
const loadApp = async (): Promise<ComponentType> => {
  try {
    await loadTexts();
    return (await import('./App')).App;
  } catch {
    await askToTryAgain();
    return loadApp();
  }
};

const loading = loadApp();

export const Root = () => {
  const [App, setApp] = useState<ComponentType>();
  useEffect(() => {
    loading.then((loaded) => setApp(() => loaded));
  }, []);
  return App ? <App /> : null;
};
