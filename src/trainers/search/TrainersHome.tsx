import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { UseScrollToTop } from '@/components/hooks/UseScrollToTop';
import { RecyclingList, type RecyclingListHandle } from '@/components/lists/RecyclingList';
import { LoadBanner } from '@/components/screen-states/LoadBanner';
import { TrainerCard } from '@/components/trainer-card/TrainerCard';
import type { TrainerRecord } from '@/core/api';
import { getTranslatedCountryByOriginalName } from '@/core/settings';
import { colors } from '@/core/theme';
import { FavouriteToast } from '@/favourites/FavouriteToast';
import { useFavourite } from '@/favourites/useFavourite';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';
import { getFoundTrainers } from '@/state/trainers';
import { SearchCoachMark } from './SearchCoachMark';
import { SearchForm } from './SearchForm';
import { SearchFooter } from './SearchStatus';
import { useFirstSearch } from './useFirstSearch';
import { usePaging } from './usePaging';

export default function TrainersHome(screen: ScreenProps<'TrainersHome'>) {
  useFirstSearch(screen);
  const trainers = useAppSelector(getFoundTrainers);
  const { showLoadBanner, listProps } = usePaging(trainers);
  const list = useRef<RecyclingListHandle<TrainerRecord>>(null);
  return (
    <View style={styles.screen}>
      <UseScrollToTop scrollableRef={list} />
      <RecyclingList
        {...listProps}
        ref={list}
        data={trainers}
        keyExtractor={idOf}
        renderItem={renderTrainer}
        ListHeaderComponent={SearchForm}
        ListFooterComponent={SearchFooter}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
      {showLoadBanner && <LoadBanner />}
      <FavouriteToast />
      <SearchCoachMark />
    </View>
  );
}

const idOf = ({ id }: TrainerRecord) => id;

const renderTrainer = ({ item }: { item: TrainerRecord }) => <FoundTrainer trainer={item} />;

const FoundTrainer = memo(function FoundTrainer({ trainer }: { trainer: TrainerRecord }) {
  const userType = useAppSelector(getUserRole);
  const countries = useAppSelector(({ shared }) => shared.countries);
  const { isFavourite, toggle } = useFavourite(trainer.id);
  const country = getTranslatedCountryByOriginalName(countries, trainer.country);
  return (
    <View style={styles.card}>
      <TrainerCard
        trainer={trainer}
        location={[country, trainer.district].filter(Boolean).join(', ')}
        userType={userType}
        isFavouriteTrainer={isFavourite}
        onFavouritePress={toggle}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: space.large, paddingBottom: space.large },
  card: { paddingBottom: space.medium },
});
