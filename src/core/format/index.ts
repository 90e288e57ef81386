export * from './amounts';
export * from './dates';
export * from './days';
export * from './money';
export type { DateInput, TimeOfDay } from './readDate';
export * from './texts';
export { configureDeviceTimeFormat, TIME_FORMAT_OBJECT } from './timeFormat';
