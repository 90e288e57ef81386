export const HISTORY = {
  EMPTY_LENGTH: 'Please enter the desired period',
  EMPTY_MAIL: 'Please enter a valid e-mail adress',
};
