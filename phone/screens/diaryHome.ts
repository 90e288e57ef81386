import type { Openings } from './opening';

export const diaryHome: Openings = {
  TrainingDiaryHome: { shows: /See more activities|you haven't added any horses/ },
};
