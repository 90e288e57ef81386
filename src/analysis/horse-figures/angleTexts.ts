import { roundScaled } from '@/core/format';

export const NOT_MEASURED = 'N/A';

export const formatUnsignedAngle = (angle: number) => `${Math.round(angle)}°`;

export const formatSignedAngle = (angle: number) => `${Math.round(angle) > 0 ? '+' : ''}${formatUnsignedAngle(angle)}`;

export const formatValue = (angle: number | null | undefined) =>
  typeof angle === 'number' ? formatSignedAngle(angle) : NOT_MEASURED;

export const formatPercent = (fraction: number) =>
  Number.isFinite(fraction) ? `${roundScaled(fraction, 100)}%` : NOT_MEASURED;

export const formatStrideSeconds = (seconds: number) => `${(roundScaled(seconds, 10) / 10).toFixed(1)}s`;
