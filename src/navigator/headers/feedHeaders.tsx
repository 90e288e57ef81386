import type { ReactNode } from 'react';
import { Header, ShouldDrawStatusBarProvider } from '@/components/header';
import { t } from '@/core/i18n';
import { AppHeader } from '../banner';
import type { HeaderOptions } from '../routes/route';
import { withHeader } from './withHeader';

/** While the banner shows, it owns the status bar and the header stands right under it. */
const underBanner = (drawHeader: () => ReactNode): HeaderOptions => ({
  headerShown: true,
  header: () => (
    <ShouldDrawStatusBarProvider>
      <AppHeader />
      {drawHeader()}
    </ShouldDrawStatusBarProvider>
  ),
});

export const favouritesListNavigationOptions = () =>
  underBanner(() => <Header title={t('Feed.MY_FAVORITE_TRAINERS')} backArrow backText={t('Feed.FEED')} />);

export const trainersHomeNavigationOptions = () =>
  underBanner(() => <Header title={t('Trainers.SEARCH_TRAINER_EXPERT')} />);

export const recordingNavigationOptions = withHeader('Recording.LIST_TITLE', 'General.PROFILE');
