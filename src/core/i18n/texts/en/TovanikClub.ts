export const TovanikClub = {
  BIG_TITLE: 'Join the Tovanik Club!',
  SMALL_TITLE: 'Tovanik Club',
  SUB_TITLE_1: 'Take advantage of fantastic partner offers in our newly launched ',
  SUB_TITLE_2: 'Tovanik Club!',
  SUB_TITLE_6: 'digital course.',
  HOVTRYGG: {
    TITLE: '10%  off horse insurance with Hovtrygg',
    DESCRIPTION: 'As a member of the Tovanik Club you get a 10% discount on your horse insurance.',
    DESCRIPTION_POSTSCRIPT: 'Take advantage of the offer',
  },
};
