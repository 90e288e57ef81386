/**
 * Lists the Swedish month names, full and abbreviated, with a filler at index 0 so that month
 * numbers 1 to 12 serve directly as indexes: 5 gives "Maj".
 */
export const date = {
  month_names: [
    '',
    'Januari',
    'Februari',
    'Mars',
    'April',
    'Maj',
    'Juni',
    'Juli',
    'Augusti',
    'September',
    'Oktober',
    'November',
    'December',
  ],
  abbr_month_names: ['', 'Jan', 'Feb', 'Mar', 'Apr', 'Maj', 'Jun', 'Jul', 'Aug', 'Sep', 'Okt', 'Nov', 'Dec'],
};
