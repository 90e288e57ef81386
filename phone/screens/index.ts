import { checklistsAndVideo } from './checklistsAndVideo';
import { diaryHome } from './diaryHome';
import { entrance } from './entrance';
import type { Openings } from './opening';

/** How each built screen is opened, and what it shows then. One line for each subject. */
export const openings: Openings = {
  ...entrance,
  ...checklistsAndVideo,
  ...diaryHome,
};
