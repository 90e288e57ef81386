/**
 * Builds the list of countries once, at load, from two strings of codes, with names taken from the
 * runtime's `Intl` data. The space that ends each piece matters: without it 'CD' and 'CF' would
 * join into 'CDCF', and `of` would throw a RangeError.
 */
const codes =
  'AD AE AF AG AI AL AM AO AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS BT BW BY BZ CA CC CD ' +
  'CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE EG EH ER ES ET FI FJ FK FM FO FR GA GB GD ' +
  'GE GF GG GH GI GL GM GN GP GQ GR GT GU GW GY HK HN HR HT HU ID IE IL IM IN IO IQ IR IS IT JE JM JO JP KE KG KH KI ' +
  'KM KN KP KR KW KY KZ LA LB LC LI LK LR LS LT LU LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW ' +
  'MX MY MZ NA NC NE NF NG NI NL NO NP NR NU NZ OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB ' +
  'SC SD SE SG SH SI SJ SK SL SM SN SO SR SS ST SV SX SY SZ TC TD TG TH TJ TK TL TM TN TO TR TT TV TW TZ UA UG US UY ' +
  'UZ VA VC VE VG VI VN VU WF WS YE YT ZA ZM ZW';

/**
 * Only marks countries: a code that stands here but not in `codes` adds none.
 */
const withPayouts = new Set(
  (
    'AE AT AU BE BG BR CA CH CY CZ DE DK EE ES FI FR GB GI GR HK HR HU IE IT JP LI LT LU LV MT MX MY NL NO NZ PL PT RO ' +
    'SE SG SI SK TH US'
  ).split(' '),
);

const english = new Intl.DisplayNames(['en'], { type: 'region' });
const swedish = new Intl.DisplayNames(['sv'], { type: 'region' });

/**
 * Sorted by English name for Swedish readers too, so the order of `codes` has no effect.
 */
export const countries = codes
  .split(' ')
  .map((code) => {
    const englishName = english.of(code) ?? code;
    return {
      code,
      originalName: englishName,
      englishName,
      swedishName: swedish.of(code) ?? code,
      stripeIsSupported: withPayouts.has(code),
    };
  })
  .sort((one, other) => one.englishName.localeCompare(other.englishName, 'en'));
