/** What any image view takes as its source; the size is the picture's own, in points. */
export type PictureSource = { uri: string; width: number; height: number };

/** The app's picture files hold this many pixels a point, enough for the sharpest screens. */
export const PICTURE_DENSITY = 3;
