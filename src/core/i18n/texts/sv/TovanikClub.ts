/*
 * Swedish texts promoting the club and its partner discount on horse insurance.
 */
import type { TovanikClub as English } from '../en/TovanikClub';
import type { TextsLike } from '../types';

/**
 * SUB_TITLE_1 ends with a space because SUB_TITLE_2 finishes its sentence with the club's name.
 */
export const TovanikClub: TextsLike<typeof English> = {
  BIG_TITLE: 'Gå med i Tovanik Club!',
  SMALL_TITLE: 'Tovanik Club',
  SUB_TITLE_1: 'Ta del av fantastiska partnererbjudanden i vår nylanserade ',
  SUB_TITLE_2: 'Tovanik Club!',
  SUB_TITLE_6: 'digital kurs.',
  HOVTRYGG: {
    TITLE: '10%  rabatt på hästförsäkring hos Hovtrygg',
    DESCRIPTION: 'Som medlem i Tovanik Club får du 10% rabatt på din hästförsäkring.',
    DESCRIPTION_POSTSCRIPT: 'Ta del av erbjudandet',
  },
};
