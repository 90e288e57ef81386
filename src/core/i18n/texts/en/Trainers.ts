export const Trainers = {
  SEARCH_TRAINER: 'Search trainer',
  SEARCH_TRAINER_EXPERT: 'Search trainer/expert',
  SEARCH_BY_NAME: 'Search by name',
  COMPETENCE: 'SKILL',
  SEARCH: 'Search',
  SEARCH_RESULTS: 'Search results',
  ENTER_COMPETENCE: 'Enter skill',
  ENTER_DISTRICT: 'Enter location',
  NOT_FOUND: 'No search result',
  SEARCH_TIPS: 'Press Search without filling anything in to see all trainers, or try a wider skill or location.',
  ALL_TRAINERS: 'All trainers/experts',
  SEARCH_TRAINER_DESCRIPTION_RIDER:
    'Find trainers and experts in your discipline, read their profiles and book your next training.',
  SEARCH_TRAINER_DESCRIPTION_TRAINER:
    'This is where riders find and book you. Keep your profile updated to get more bookings.',
  SEARCH_RIDER: 'Search rider',
  SEARCH_CUSTOMER: 'Search customer',
  INVOICE_OVERVIEW: 'Invoice Overview',
};
