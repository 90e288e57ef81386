import type { ActionDialog as English } from '../en/ActionDialog';
import type { TextsLike } from '../types';

export const ActionDialog: TextsLike<typeof English> = {
  CANCEL: 'AVBRYT',
  OK: 'OK',
};
