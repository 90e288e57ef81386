import { render } from '@testing-library/react';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { PromiseDialogProvider } from '@/components/dialogs/PromiseDialogProvider';
import { ModalHost } from '@/platform/modal-host';
import { SafeAreaProvider } from '@/platform/safe-area';
import type { AppStore } from '@/state/types';

/** What the app has around every screen; tests hand it over as the `wrapper`. */
export const TestWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider>
    <ModalHost>{children}</ModalHost>
  </SafeAreaProvider>
);

/** Draws a screen as the app does: with a real store, and dialogs that open. */
export const drawScreen = (screen: ReactElement, store: AppStore) =>
  render(
    <Provider store={store}>
      <TestWindow>
        <PromiseDialogProvider>{screen}</PromiseDialogProvider>
      </TestWindow>
    </Provider>,
  );
