/*
 * Swedish banner text promoting the free feeding plan; the \n splits the subtitle over two lines.
 */
import type { DailyFeedPromotionBanner as English } from '../en/DailyFeedPromotionBanner';
import type { TextsLike } from '../types';

export const DailyFeedPromotionBanner: TextsLike<typeof English> = {
  TITLE: 'NY GRATISFUNKTION:',
  SUB_TITLE: 'Hästens\nfoderstat',
  MESSAGE: 'Håll koll på hästens foderstat och dela den med ditt team!',
};
