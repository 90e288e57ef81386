const activityTypes = {
  traditional_training: '#FFC960',
  digital_training: '#FC916B',
  feedback_on_training: '#665EF3',
  finished_training: '#7492a8',
  mixed_training: '#4d868c',

  traditional_training_full: 'rgba(204, 185, 255, 1)',
  digital_training_full: 'rgba(228, 199, 220, 1)',
  feedback_on_training_full: 'rgba(251, 196, 188, 1)',
  finished_training_full: 'rgba(213, 222, 229, 1)',

  mediumPink: '#f16085',
  wisteria: '#b08cbe',
  bruise: '#7d3c6e',
} as const;

const greens = {
  tovanikGreen: '#00C68E',
  deepGreen: '#21605A',
  mintGreen: '#F1F6F2',
  softGreen: '#CDEAE6',
  grassGreen: '#03ab39',
  midGreen: 'rgba(50,180,163,1)',
  greenishTeal: 'rgba(50,180,163,1)',
  deepTeal: '#006658',
  darkBlueGreen: '#0d4a46',
  tealBlue: '#4d868c',
  dustyTeal: '#4d868c',
  darkAqua20: '#cddfe0',
  bgGreen: '#edf7f6',
  lightCyan: '#edf7f6',
  lightBlueGray: '#d5f0ec',
} as const;

const grays = {
  white: '#fff',
  black: '#000000',
  richBlack: '#242D30',
  slateGray: '#4E5A5E',
  steelGray: '#7a7e82',
  lightgray: '#9CADAB',
  placeholder: '#9CADAB',
  empty: '#ACAAAE',
  paleGray: '#B0B0B0',
  silver: '#dfdfe1',
  silver60: '#dfdfe1',
  lightPaleGray: '#f0f0f0',
  whiteSmoke: '#f8f8f8',
  white60: 'rgba(255,255,255,0.6)',
  white20: 'rgba(255,255,255,0.2)',
  white10: 'rgba(255,255,255,0.1)',
  blockedSlot: 'rgba(172, 170, 174, 0.15)',
  calendarDaySlotBg: 'rgba(248,248,248,1)',
  calendarDisabled: '#65808a',
} as const;

const warmColors = {
  red: 'rgb(217,0,27)',
  cherry: '#d9001b',
  softOrange: '#FC916B',
  paleOrange: '#FFF4DF',
  lightTan: '#f7ecdc',
  warmYellow: '#FFC960',
  yellow: 'rgba(255, 220, 57, 1)',
  amber: '#FFC93E',
  pink: '#f16085',
  froly: '#f16085',
  veryLightPink: '#fdecf0',
} as const;

const bluesAndPurples = {
  purpleWine: '#7d3c6e',
  brightPurple: '#665EF3',
  purple: '#6560f2',
  some: '#b08cbe',
  paleLilac: '#e3d9ec',
  paleLilacTwo: '#efe8f4',
  paleMauve: '#ecdbe8',
  doveBlue: '#7492a8',
  paleBlue: '#F1F7F6',
  darkBlueGrey20: 'rgba(29,51,66,0.2)',
  darkBlueGrey10: 'rgba(29,51,66,0.1)',
} as const;

export const colors = {
  ...greens,
  ...grays,
  ...warmColors,
  ...bluesAndPurples,
  ...activityTypes,

  complementary: ['#21605A', '#3E7973', '#5A928C', '#77AAA6', '#93C3BF', '#B0DCD8'],
  complementaryText: ['#FFFFFF', '#FFFFFF', '#FFFFFF', '#FFFFFF', '#242D30', '#242D30'],
  velor: { green: '#01FFB7', bodyText: '#575757', gray: '#F7F7F7' },
} as const;
