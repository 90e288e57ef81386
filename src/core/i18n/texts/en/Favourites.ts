export const Favourites = {
  TRAINER_ADDED: "Trainer is added to 'Favourite trainers' list",
  DETAILS: 'DETAILS',
  TRAINER_REMOVED: "Trainer will be removed from 'Favorite trainers' list",
  CANCEL: 'CANCEL',
  TRAINER_ADDED_DESCRIPTION:
    "You can easily book a training or view a trainer's profile on 'Home' page and 'Favourites' as well.",
};
