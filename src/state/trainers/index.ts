export { updateFavorites } from './favourites';
export { getFavourites, isFavourite, trainerById } from './selectors';
export {
  getDisciplineDetails,
  getDisciplineDetailsLoading,
  getDisciplines,
  getDisciplinesLoading,
  getDisciplineTrainers,
  getSuggestedDisciplines,
  getSuggestedDisciplinesLoading,
  getSuggestedTrainers,
  getSuggestedTrainersBySpecificInterest,
  getSuggestedTrainersLoading,
  loadDisciplineDetails,
  loadDisciplines,
  loadingDisciplineDetails,
  loadingSuggestedTrainers,
  loadSuggestedDisciplines,
  loadSuggestedTrainers,
  loadSuggestedTrainersBySpecificInterest,
} from './suggestion';
export { getFavouriteToast, SHOW_TOAST, toggleToast } from './toast';
export {
  allTrainers,
  canLoadMoreTrainers,
  changeName,
  continueSearch,
  getFoundTrainers,
  loadingAll,
  loadNextTrainers,
  search,
  searchByForm,
  searching,
  searchingMore,
  searchNext,
  selectCompetence,
  selectCountry,
  selectDistrict,
} from './trainers';
