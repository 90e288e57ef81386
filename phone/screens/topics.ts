import { loadTopicsForPremium } from '@/state/feed';
import { store } from '@/state/store';
import type { Openings } from './opening';

export const topics: Openings = {
  TopicDetails: { params: { id: '1' }, shows: 'Featured trainers' },
  TopicsSeries: { params: { id: '7' }, shows: '#1' },
  TopicsSaved: { shows: 'Your saved videos will be shown here' },
  TopicsForPremium: {
    params: async () => {
      await store.dispatch(loadTopicsForPremium());
      return undefined;
    },
    shows: 'Ride through show nerves',
  },
};
