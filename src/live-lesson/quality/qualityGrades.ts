import { type TextKey, t } from '@/core/i18n';

export type Medium = 'video' | 'audio';

/** The counters run from the start of the subscription. */
export type NetworkStatsSample = { time: number; bytesReceived: number; packetsLost: number; packetsReceived: number };

/** `last` stays empty until a second sample has come. */
type NetworkStatsPair = { first?: NetworkStatsSample; last?: NetworkStatsSample };

/** Texts with two decimals, as they are shown and reported; the bit rate in kilobits a second. */
export type StreamQualityStats = { bitRate?: string; packetsLostPercent?: string };

const calcBitRate = (firstBytes: number, lastBytes: number, firstTime: number, lastTime: number) =>
  ((lastBytes - firstBytes) * 8 * 1000) / (lastTime - firstTime) / 1024;

/** A division by zero has measured nothing. */
const figureOf = (value: number) => (Number.isFinite(value) ? value.toFixed(2) : undefined);

export const getAvgStats = ({ first, last }: NetworkStatsPair): StreamQualityStats => ({
  bitRate: first && last && figureOf(calcBitRate(first.bytesReceived, last.bytesReceived, first.time, last.time)),
  packetsLostPercent: last && figureOf((last.packetsLost * 100) / last.packetsReceived),
});

type Grade = 'excellent' | 'medium' | 'poor';

const BIT_RATE_TO_EXCEED = { video: { excellent: 1000, medium: 350 }, audio: { excellent: 30, medium: 25 } };
const LOSS_TO_STAY_BELOW = { excellent: 0.5, medium: 3 };

/** Makes a function that words the grade of a medium; without a bit rate it gives the empty text. */
export const grading =
  (medium: Medium, texts: Record<Grade, TextKey>) =>
  ({ bitRate, packetsLostPercent }: StreamQualityStats): string => {
    if (bitRate === undefined) return '';
    const grade = (['excellent', 'medium'] as const).find(
      (tried) =>
        Number(bitRate) > BIT_RATE_TO_EXCEED[medium][tried] && Number(packetsLostPercent) < LOSS_TO_STAY_BELOW[tried],
    );
    return t(texts[grade ?? 'poor']);
  };

export const videoQuality = grading('video', {
  excellent: 'Streaming.EXCELENT_VIDEO_QUALITY',
  medium: 'Streaming.ACCEPTABLE_VIDEO_QUALITY',
  poor: 'Streaming.BAD_VIDEO_QUALITY',
});

export const audioQuality = grading('audio', {
  excellent: 'Streaming.EXCELENT_AUDIO_QUALITY',
  medium: 'Streaming.ACCEPTABLE_AUDIO_QUALITY',
  poor: 'Streaming.BAD_AUDIO_QUALITY',
});
