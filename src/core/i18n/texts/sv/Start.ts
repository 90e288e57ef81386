/*
 * Swedish labels for choosing between the rider and trainer roles.
 */
import type { Start as English } from '../en/Start';
import type { TextsLike } from '../types';

export const Start: TextsLike<typeof English> = {
  I_AM_RIDER: 'JAG ÄR RYTTARE',
  I_AM_TRAINER: 'JAG ÄR TRÄNARE/EXPERT',
};
