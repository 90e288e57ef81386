/*
 * Swedish button labels for backing out of a deletion or confirming it.
 */
import type { DeleteDialog as English } from '../en/DeleteDialog';
import type { TextsLike } from '../types';

export const DeleteDialog: TextsLike<typeof English> = {
  CANCEL: 'Avbryt',
  DELETE: 'Radera',
};
