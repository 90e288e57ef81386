import { Header, ShouldDrawStatusBarProvider } from '@/components/header';
import { t } from '@/core/i18n';
import { AppHeader } from '../banner';
import type { HeaderOptions } from '../routes/route';
import { withHeader } from './withHeader';

/** While the banner shows, it owns the status bar and the header stands right under it. */
export const favouritesListNavigationOptions = (): HeaderOptions => ({
  headerShown: true,
  header: () => (
    <ShouldDrawStatusBarProvider>
      <AppHeader />
      <Header title={t('Feed.MY_FAVORITE_TRAINERS')} backArrow backText={t('Feed.FEED')} />
    </ShouldDrawStatusBarProvider>
  ),
});

export const trainersHomeNavigationOptions = (): HeaderOptions => ({
  headerShown: true,
  header: () => (
    <ShouldDrawStatusBarProvider>
      <AppHeader />
      <Header title={t('Trainers.SEARCH_TRAINER_EXPERT')} />
    </ShouldDrawStatusBarProvider>
  ),
});

export const recordingNavigationOptions = withHeader('Recording.LIST_TITLE', 'General.PROFILE');
