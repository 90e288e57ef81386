import type { PropsWithChildren } from 'react';
import { ModalHost } from '@/platform/modal-host';
import { SafeAreaProvider } from '@/platform/safe-area';

/** What the app has around every screen; tests hand it over as the `wrapper`. */
export const TestWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider>
    <ModalHost>{children}</ModalHost>
  </SafeAreaProvider>
);
