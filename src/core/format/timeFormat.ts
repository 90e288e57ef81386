import { moment12hFormat, moment24hFormat, strf12hFormat, strf24hFormat } from '@/core/settings';

export const TIME_FORMAT_OBJECT: { MOMENT_FORMAT: string; STRF_FORMAT: string; readonly MOMENT_BACK_END: string } = {
  MOMENT_FORMAT: moment24hFormat,
  STRF_FORMAT: strf24hFormat,
  MOMENT_BACK_END: 'HH:mm',
};

/** Once, at start, before any screen shows a time; a changed phone setting holds from the next start. */
export const configureDeviceTimeFormat = (is24Hour: boolean): void => {
  TIME_FORMAT_OBJECT.MOMENT_FORMAT = is24Hour ? moment24hFormat : moment12hFormat;
  TIME_FORMAT_OBJECT.STRF_FORMAT = is24Hour ? strf24hFormat : strf12hFormat;
};
