import { penLine, shape } from './drawing';

export const TovanikLogo = shape({
  width: 182,
  height: 22,
  path: 'M0 0h18.4v3.7h-7.3V22H7.3V3.7H0zM38.8 0a11 11 0 0 1 1.6 21.88v-3.76a7.3 7.3 0 1 0-3.2 0v3.76A11 11 0 0 1 38.8 0zM58.2 0h4.1l6.6 16.9L75.5 0h4.1l-8.7 22h-4zM96.7 0h-4L84 22h4.1l6.6-16.9 6.6 16.9h4.1zM116 0h3.6l11 15.7V0h3.7v22h-3.6l-11-15.7V22H116zM146.2 0h3.7v22h-3.7zM162 0h3.7v10l9.8-10h4.8l-9.4 9.6L182 22h-4.7l-9-9.8-2.6 2.7V22H162z',
});

export const HalvedDot = shape({
  width: 8,
  height: 8,
  path: 'M4 0a4 4 0 1 0 0 8 4 4 0 0 0 0-8zm0 1a3 3 0 0 1 0 6z',
});

export const StarRounded = shape({
  path: 'M11.2 4q.8-1.7 1.6 0L14.6 8q.4.8 1.3.9l4.3.5q1.9.2.5 1.5l-3.2 3q-.7.6-.5 1.5l.9 4.2q.3 1.9-1.3 1L12.8 18.4q-.8-.4-1.6 0l-3.8 2.2q-1.6.9-1.3-1l.9-4.2q.2-.9-.5-1.5l-3.2-3q-1.4-1.3.5-1.5l4.3-.5Q9 8.8 9.4 8z',
});

/** Lies over the lower edge of a picture and gives it a round belly. */
export const BottomCurve = shape({
  width: 375,
  height: 40,
  isElastic: true,
  path: 'M0 0c95 32 280 32 375 0v40H0z',
});

/** Accents drawn with one pen, beside headings and cards. */
export const Scribbles = {
  Circle: penLine({
    width: 105,
    height: 25,
    penWidth: 2,
    isElastic: true,
    path: 'M62 3.2C38 .6 5 3.4 2.6 12.2.6 20 30 23.8 55 23.4c26-.4 47-4.4 47.2-11.6C102.4 5 74 1.8 46 2.6',
  }),
  ShineBottomLeft: penLine({
    width: 58,
    height: 58,
    path: 'M33 13C24 9 15 8 5 10M37 24C28 30 20 38 15 48M49 31c-3 7-4 15-2 23',
  }),
  ShineBottomLeftStraight: penLine({ width: 58, height: 58, path: 'M32 12 5 8M36 23 13 46M48 27l3 27' }),
  TopRightArrowDown: penLine({
    width: 58,
    height: 58,
    path: 'M52 6C34 4 17 15 15 49M5 38c3 5 6 9 9.6 13C19 47 23 43 28 40',
  }),
  Wave: penLine({
    width: 120,
    height: 12,
    path: 'M3 7.5C10 2 17 2 23 6.5s13 4.5 19 0 13-4.5 19 0 13 4.5 19 0 13-4.5 19 0c5 4 11 4.5 18 .5',
  }),
  TapHere: penLine({
    width: 58,
    height: 58,
    path: 'M53 8C41 4 27 9 26 19c-.8 8 10 9 11 2 1-8-16-8-24 2-4 5-6 13-6.5 24M3 38c1 4 2 7 3.5 10.5C10 46 13 43.5 17 41.5',
  }),
};
