type Course = {
  /** From 0 to 1. */
  progress: number;
  /** Milliseconds at the average rate so far. */
  timeLeft: number;
};
export type TransferProgress = Course & { uploadSpeedKbps: number };
export type DownloadProgress = Course & { downloadSpeedKbps: number };

/** Call it when the transfer starts: rates count from that moment. */
export const createProgressMeter = () => {
  const start = Date.now();

  return (bytes: number, total: number): Course & { speedKbps: number } => {
    const elapsed = Date.now() - start;
    const bytesPerMillisecond = elapsed > 0 ? bytes / elapsed : 0;
    const left = Math.max(total - bytes, 0);
    return {
      // A server may keep the length of its answer to itself.
      progress: total > 0 ? bytes / total : 0,
      speedKbps: bytesPerMillisecond * 8,
      timeLeft: left / (bytesPerMillisecond || 1024),
    };
  };
};
