import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FavouriteButton } from '@/components/trainer-card/FavouriteButton';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { useAppSelector } from '@/state/hooks';
import { isRider } from '@/state/profile';
import { getFavourites } from '@/state/trainers';
import { TrainerList, TrainerRow } from '@/trainers/TrainerList';
import { FavouriteToast } from './FavouriteToast';
import { useFavourite } from './useFavourite';

export default function FavouritesList() {
  const favourites = useAppSelector(getFavourites);
  return (
    <View style={styles.screen}>
      <TrainerList trainers={favourites} Row={FavouritesListItem} />
      <FavouriteToast />
    </View>
  );
}

const FavouritesListItem = memo(function FavouritesListItem({ trainer }: { trainer: TrainerRecord }) {
  const canBook = useAppSelector(isRider);
  const { remove } = useFavourite(trainer.id);
  return (
    <TrainerRow trainer={trainer} context={TrainerViewContext.FAVOURITE} canBook={canBook}>
      <FavouriteButton selected onPress={remove} />
    </TrainerRow>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
