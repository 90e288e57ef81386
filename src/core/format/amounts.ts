import { t } from '@/core/i18n/first';

export const formatDuration = (minutes: number): string => {
  const whole = Math.round(minutes);
  const hours = Math.floor(whole / 60);
  const rest = whole % 60;
  if (hours === 0) return `${rest} min`;
  return rest === 0 ? `${hours} h` : `${hours} h ${rest} min`;
};

export const formatDurationToHours = (minutes: number): string => `${Math.round((minutes / 60) * 10) / 10} h`;

export const formatBytesSize = (bytes: number): string => {
  if (bytes < 1024) return `${bytes} Bytes`;
  const kilobytes = bytes / 1024;
  if (kilobytes < 1024) return `${kilobytes.toFixed(2)} KB`;
  const megabytes = kilobytes / 1024;
  return megabytes < 1024 ? `${megabytes.toFixed(2)} MB` : `${(megabytes / 1024).toFixed(2)} GB`;
};

export const formatKbpsSpeed = (kbps: number): string => {
  if (kbps < 1) return `${Math.floor(kbps * 1024)} bps`;
  if (kbps < 1024) return `${Math.floor(kbps)} Kbps`;
  const mbps = kbps / 1024;
  return mbps < 1024 ? `${Math.floor(mbps)} Mbps` : `${Math.floor(mbps / 1024)} Gbps`;
};

export const formatDistanceKm = (km: number): string => {
  if (km < 1) return `${(km * 1000).toFixed(2)} m`;
  return `${km.toFixed(km < 10 ? 2 : 1)} km`;
};

export const formatSpeedKph = (kph?: number | null): string =>
  t('General.SPEED_KPH', { speedKph: (kph ?? 0).toFixed(2) });

export const separeteThousandsWithSpace = (value: number | string): string => {
  const text = String(value);
  if (Number.isNaN(Number(value))) return text;
  const [whole = '', ...decimals] = text.split('.');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ' '), ...decimals].join('.');
};

/** Halves go up: also those that are held a hair too low, as 100 * 1.005 is. */
export const roundScaled = (value: number, factor: number) => Math.round(Number((value * factor).toFixed(6)));

/** At most two decimals. */
export const toFixed10 = (x: number): string => String(roundScaled(x, 100) / 100);
