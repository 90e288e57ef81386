import { moment12hFormat, moment24hFormat, strf12hFormat, strf24hFormat } from '@/core/settings';
import { device } from '@/platform/device';

let is24Hour: boolean | undefined;

/** Asked for the first time shown, not at the start: a browser takes long to answer. */
const uses24HourClock = () => {
  is24Hour ??= device.uses24HourClock();
  return is24Hour;
};

/** A changed phone setting holds from the next start. */
export const TIME_FORMAT_OBJECT = {
  get MOMENT_FORMAT() {
    return uses24HourClock() ? moment24hFormat : moment12hFormat;
  },
  get STRF_FORMAT() {
    return uses24HourClock() ? strf24hFormat : strf12hFormat;
  },
  MOMENT_BACK_END: 'HH:mm',
};
