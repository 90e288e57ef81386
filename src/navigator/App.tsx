import './appDefaults';
import { useEffect } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { PromiseDialogProvider } from '@/components/dialogs';
import { isAndroid } from '@/core/settings';
import { ModalHost } from '@/platform/modal-host';
import { SafeAreaProvider } from '@/platform/safe-area';
import { StatusBar } from '@/platform/status-bar';
import { store } from '@/state/store';
import { AchievementPopup } from './AchievementPopup';
import { AppBootstrap } from './AppBootstrap';
import { startAppServices } from './appServices';
import { ErrorBoundary } from './ErrorBoundary';
import { Navigator } from './Navigator';

export const App = () => {
  useEffect(startAppServices, []);
  return (
    <>
      {isAndroid && <StatusBar backgroundColor="transparent" translucent />}
      <ErrorBoundary>
        <SafeAreaProvider>
          <StoreProvider store={store}>
            <ModalHost>
              <PromiseDialogProvider>
                <AppBootstrap>
                  <Navigator />
                  <AchievementPopup />
                </AppBootstrap>
              </PromiseDialogProvider>
            </ModalHost>
          </StoreProvider>
        </SafeAreaProvider>
      </ErrorBoundary>
    </>
  );
};
