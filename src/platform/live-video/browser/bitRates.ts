const withParameters = (sdp: string, codec: string, parameters: string) => {
  const [line, number] = new RegExp(`^a=rtpmap:(\\d+) ${codec}/.*`, 'm').exec(sdp) ?? [];
  if (!line) return sdp;
  const format = `a=fmtp:${number} `;
  return sdp.includes(format)
    ? sdp.replace(format, `${format}${parameters};`)
    : sdp.replace(line, `${line}\r\n${format}${parameters}`);
};

/**
 * Left alone, a browser sends a quiet room at 18 kilobits a second, and starts a small picture at 300 that takes
 * longer to grow than a connection test lasts: the best connection would be graded poor. A weak one still slows it.
 */
export const withLessonBitRates = (offer: string) =>
  withParameters(withParameters(offer, 'opus', 'cbr=1;maxaveragebitrate=40000'), 'VP8', 'x-google-start-bitrate=1500');
