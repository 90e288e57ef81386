import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { underBanner } from '@/navigator/underBanner';

export const trainersHomeNavigationOptions = () =>
  underBanner(() => <Header title={t('Trainers.SEARCH_TRAINER_EXPERT')} />);
