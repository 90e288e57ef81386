import { File, Paths } from 'expo-file-system';
import { nothing, type Openings } from './opening';

export const checklistsAndVideo: Openings = {
  Checklist: { params: { onDone: nothing }, shows: 'Horse passport' },
  ChecklistPicker: { params: { onSelectChecklist: nothing }, shows: 'Long hack (3)' },
  Video: {
    params: async () => {
      const clip = new File(Paths.cache, 'ride.mp4');
      clip.write('a ride');
      return { video: { url: clip.uri } };
    },
    shows: 'Back',
  },
};
