const REPORT_MILLIS = 1000;

export const createFrameRateMeter = (report: (fps: number) => void) => {
  let since: number | undefined;
  let counted = 0;

  return {
    count: (frames: number, now: number) => {
      if (since === undefined) {
        since = now;
        counted = 0;
        return;
      }
      counted += frames;
      if (now - since < REPORT_MILLIS) return;
      report(Math.round((counted * 1000) / (now - since)));
      since = now;
      counted = 0;
    },
    /** The time until the next frame counts for nothing. */
    interrupt: () => {
      since = undefined;
    },
  };
};
