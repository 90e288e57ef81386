export const ActionDialog = {
  CANCEL: 'CANCEL',
  OK: 'OK',
};
