import { getHorseDailyFeeds } from '@/core/api';
import { horseIds } from '../../server/database/seedIds';
import { nothing, type Openings } from './opening';

const horseId = horseIds.saga;

/** The horse editor with its meals, the sharing of a horse, and the searches for people. */
export const horses: Openings = {
  EditHorse: { params: { horseId }, shows: 'Farrier' },
  HorseBreedSelect: { params: { onItemSelect: nothing }, shows: 'Gotland pony' },
  HorseColourSelect: { params: { onItemSelect: nothing }, shows: 'Chestnut' },
  HorseDailyFeed: {
    params: async () => {
      const [dailyFeed = { type: 'new' }] = (await getHorseDailyFeeds(horseId)).data.horseDailyFeeds;
      return { horseName: 'Saga', dailyFeed, allowedToEditHorse: true };
    },
    shows: 'Breakfast',
  },
  ShareHorse: { params: { horseId }, shows: "You're the only person who has access to the horse." },
  ShareHorseSearchUsers: { params: { onSelectUser: nothing, onInviteUser: nothing }, shows: 'Send invitation' },
  ShareHorseWithNotRegistered: { params: { horseId }, shows: 'Send invitation using' },
  RiderSearchList: { params: { handleSelectedRider: nothing }, shows: 'E-mail' },
};
