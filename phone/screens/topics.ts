import { loadTopicsForPremium } from '@/state/feed';
import { store } from '@/state/store';
import type { Openings } from './opening';

export const topics: Openings = {
  TopicDetails: { params: { id: '1' }, shows: 'Featured trainers' },
  TopicsSeries: { params: { id: '7' }, shows: '#1' },
  TopicsSaved: { shows: /When your horse spooks|Film your ride for an analysis/ },
  TopicsForPremium: {
    params: async () => {
      await store.dispatch(loadTopicsForPremium());
      return undefined;
    },
    shows: 'Ride through show nerves',
  },
};
