import { TitleWithViewAll } from '@/components/lists/TitleWithViewAll';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { attribution } from '@/platform/attribution';
import { useAppDispatch } from '@/state/hooks';
import { loadSuggestedTrainers } from '@/state/trainers';

/** Stands in for the feed's two carousels of trainers. */
export const TrainerListLinks = () => {
  const dispatch = useAppDispatch();
  const openFavourites = () => {
    attribution.logEvent('feed_favourite_trainers_view_all');
    NavigationService.navigate('FavouritesList');
  };
  const openSuggestions = () => {
    dispatch(loadSuggestedTrainers()).catch(logUnhandled('FeedHome'));
    NavigationService.navigate('AllSuggestedTrainers');
  };
  return (
    <>
      <TitleWithViewAll text={t('Feed.MY_FAVORITE_TRAINERS')} onViewAll={openFavourites} />
      <TitleWithViewAll text={t('Feed.SUGGESTED_TRAINERS_HEADER')} onViewAll={openSuggestions} />
    </>
  );
};
