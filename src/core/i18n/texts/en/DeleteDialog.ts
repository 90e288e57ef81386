export const DeleteDialog = {
  CANCEL: 'CANCEL',
  DELETE: 'DELETE',
};
