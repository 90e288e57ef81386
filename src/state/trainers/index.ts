export { UPDATE_FAVOURITES, UPDATE_FAVOURITES_FAILED, UPDATE_FAVOURITES_SUCCESS, updateFavorites } from './favourites';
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
  LOAD_DISCIPLINE_DETAILS_SUCCESS,
  loadDisciplineDetails,
  loadDisciplines,
  loadingDisciplineDetails,
  loadingSuggestedTrainers,
  loadSuggestedDisciplines,
  loadSuggestedTrainers,
  loadSuggestedTrainersBySpecificInterest,
} from './suggestion';
export { getFavouriteToast, HIDE_TOAST, SHOW_TOAST, toggleToast } from './toast';
export {
  allTrainers,
  changeName,
  loadingAll,
  search,
  searching,
  searchingMore,
  searchNext,
  selectCompetence,
  selectCountry,
  selectDistrict,
} from './trainers';
