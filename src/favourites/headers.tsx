import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { underBanner } from '@/navigator/underBanner';

export const favouritesListNavigationOptions = () =>
  underBanner(() => <Header title={t('Feed.MY_FAVORITE_TRAINERS')} backArrow backText={t('Feed.FEED')} />);
