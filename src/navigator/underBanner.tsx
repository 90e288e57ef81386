import type { ReactNode } from 'react';
import { ShouldDrawStatusBarProvider } from '@/components/header';
import { AppHeader } from './banner';
import type { HeaderOptions } from './route';

/** While the banner shows, it owns the status bar and the header stands right under it. */
export const underBanner = (drawHeader: () => ReactNode): HeaderOptions => ({
  headerShown: true,
  header: () => (
    <ShouldDrawStatusBarProvider>
      <AppHeader />
      {drawHeader()}
    </ShouldDrawStatusBarProvider>
  ),
});
