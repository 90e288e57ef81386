export const Card = {
  CARD_HOLDER: 'CARD HOLDER NAME',
  EXPIRES: 'EXPIRES',
};
