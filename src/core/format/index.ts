export * from './amounts';
export * from './dates';
export * from './days';
export * from './dayTexts';
export * from './money';
export { type DateInput, isTimeOfDay, readTime, type TimeOfDay } from './readDate';
export * from './texts';
export { TIME_FORMAT_OBJECT } from './timeFormat';
