export const PHOTO_SIZE = 40;
export const VIDEO_HEIGHT = 244;
/** The column with the figure, over the video's left edge. */
export const PREVIEW_WIDTH = 140;
