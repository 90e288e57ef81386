import { mdiEmoticonCryOutline, mdiEmoticonHappyOutline, mdiEmoticonOutline, mdiStarOutline } from '@mdi/js';
import { OverallRating } from '@/core/api';

/** How an overall rating looks, in the form and in the diary's rows. */
export const ratingFaces: Record<OverallRating, string> = {
  [OverallRating.BAD]: mdiEmoticonCryOutline,
  [OverallRating.GOOD]: mdiEmoticonHappyOutline,
  [OverallRating.EXCELLENT]: mdiEmoticonOutline,
  [OverallRating.SUPER]: mdiStarOutline,
};
