import { SIDE_MARGIN } from '../cardLook';

export const CARD_GAP = 6;
const LEAST_CARD_WIDTH = 170;

/** As many whole cards as there is room for share the window's width. */
export const fitHorseCards = (windowWidth: number, horseCount: number) => {
  const room = windowWidth - 2 * SIDE_MARGIN;
  const fitting = Math.floor((room + CARD_GAP) / (LEAST_CARD_WIDTH + CARD_GAP));
  const visible = Math.max(1, Math.min(fitting, horseCount));
  return { width: (room - (visible - 1) * CARD_GAP) / visible, scrolls: visible < horseCount };
};
