export const Receipt = {
  TOTAL: 'Total',
  RECEIPT: 'Receipt',
};
